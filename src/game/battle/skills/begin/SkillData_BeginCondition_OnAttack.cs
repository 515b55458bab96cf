namespace Driftward.Game;

/// <summary>Fires on every so many normal attacks that the owner begins or lands.</summary>
public sealed class SkillData_BeginCondition_OnAttack : SkillData_BeginCondition
{
    public AttackType attackType;

    /// <summary>Attacks from one firing to the next; 0 and 1 both mean every attack.</summary>
    public int baseCount;

    /// <summary>Only changes the count that the skill's description shows.</summary>
    public int basePlusCount;

    private int currentCount;

    public enum AttackType
    {
        None = 0,
        AttackBegin = 10,
        AttackSuccess = 20,
        AttackTry = 30,
    }

    public int BaseCount => baseCount;
    public int IntervalCount => baseCount - basePlusCount;

    public override void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Begin iBeginData, float floatingValue) =>
        (attackType, baseCount, basePlusCount) = (AttackType.AttackBegin, 0, 0);

    protected override void Listen(Character_Script owner)
    {
        currentCount = 0;
        if (attackType == AttackType.AttackSuccess) owner.Subscribe_NormalHitTheTarget_Func(OnHit);
        else if (attackType != AttackType.None) owner.Subscribe_NormalAtkBegin_Func(OnAttackBegin);
    }

    protected override void StopListening(Character_Script owner)
    {
        owner.Unsubscribe_NormalHitTheTarget_Func(OnHit);
        owner.Unsubscribe_NormalAtkBegin_Func(OnAttackBegin);
    }

    private void OnAttackBegin()
    {
        if (baseCount >= 0) Count();
    }

    private void OnHit(int damage) => Count();

    private void Count()
    {
        if (++currentCount < baseCount) return;
        currentCount = 0;
        Fire();
    }
}
