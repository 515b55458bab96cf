namespace Driftward.Game;

/// <summary>Runs the tutorials.</summary>
public sealed class UI_TutorialSystem_Manager : Component
{
    public static UI_TutorialSystem_Manager Instance = null!;

    public bool IsTutoAllClear => true;

    public void Init_Func(int layer) { }

    public void OnBegin_HaveItem_Func(ItemType itemType, int quantity) { }
}
