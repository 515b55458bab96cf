namespace Driftward.Content;

/// <summary>Keeps a label on one text key in the player's language.</summary>
internal sealed class FixedText(Label label, string textKey, object[] values) : Component, IUpdated
{
    private LanguageType writtenIn;

    public Label Label => label;

    public void Update()
    {
        if (LocalizationSystem_Manager.Instance is not { } texts || texts.languageType == writtenIn) return;
        writtenIn = texts.languageType;
        label.Text = Lcz.Format(textKey, values);
    }

    protected override void OnShown() => Update();
}
