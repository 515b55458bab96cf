namespace Driftward.Game;

/// <summary>Paces a hero's search for enemies.</summary>
public sealed class VKT_SearchNearestTargetTimer : VKT_Timer
{
    protected override void SetUp() => NeedTime = DataBase_Manager.Instance.battle.heroTargetSearchDelay;
}
