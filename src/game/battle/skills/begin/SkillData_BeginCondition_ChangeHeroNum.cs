namespace Driftward.Game;

/// <summary>Fires whenever the number of heroes in the stage changes.</summary>
public sealed class SkillData_BeginCondition_ChangeHeroNum : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => StageSystem_Manager.Instance.Subscribe_ActiveHeroNum_Func(OnHeroNum);

    protected override void StopListening(Character_Script owner) => StageSystem_Manager.Instance.Unsubscribe_ActiveHeroNum_Func(OnHeroNum);

    private void OnHeroNum(int heroNum) => Fire();
}
