/*
 * Base of the pooled ways to bring in a summoned monster. GetSummonWay names the way and also
 * picks its pool, and OnSummonWay_Func is the coroutine that does the work.
 */
namespace Driftward.Game;

/// <summary>How a monster that a chapter boss summons comes onto the field.</summary>
public abstract class SkillData_SummonWay : Component, IPooler
{
    public enum SummonWay
    {
        None = 0,
        StandOnGround = 10,
        Throw = 20,
    }

    public abstract SummonWay GetSummonWay { get; }

    public void InitializedByPoolingSystem() { }

    public abstract IEnumerator OnSummonWay_Func(
        Character_Script callerCharClass, Vector2 spawnPos, MonsterType summonMonsterType, Character_Script? targetCharClass,
        Action<Monster_Script>? summonedCallback, MonsterGrade summonMonsterGrade, float warningRadius);

    /// <summary>
    /// Returns this object to its pool, so the caller must not use it afterwards.
    /// </summary>
    public void Deactivate_Func() => FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(GetSummonWay), this);
}
