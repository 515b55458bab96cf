namespace Driftward.Content;

/// <summary>
/// A button. Its <see cref="Face"/> holds all that is seen of it, and sinks under the finger. It has the pieces that its builder names.
/// </summary>
public sealed class KitButton(Button button, UI_Button_Script script, Node face) : IHasNode
{
    public event Action Clicked
    {
        add => button.Clicked += value;
        remove => button.Clicked -= value;
    }

    public Node Node => button.Node;

    public Button Button => button;

    public UI_Button_Script Script => script;

    public Node Face => face;

    /// <summary>The button as something that the tutorial can point at and press.</summary>
    public TutorialData_A_FocusingTarget.TargetClassData Focus => new() { targetRtrf = Node, targetBtnClass = script };

    public Image Back { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label Label { get; set; } = null!;

    public Label Price { get; set; } = null!;

    /// <summary>Gives a label that no rule writes its text.</summary>
    public KitButton Saying(string textKey)
    {
        Label.Saying(textKey);
        return this;
    }

    /// <summary>For a button whose second click would undo the first, or skip what that has shown.</summary>
    public KitButton TakingDoubleClickAsOne()
    {
        Button.RestTime = Pointer.DoubleClickTime;
        return this;
    }

    /// <summary>Marks the screen's primary action with a passing glint.</summary>
    public KitButton Shining()
    {
        Back.ShineInterval = 2.5f;
        return this;
    }
}
