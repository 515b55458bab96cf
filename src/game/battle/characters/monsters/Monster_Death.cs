namespace Driftward.Game;

/// <summary>A monster's death: the report to the field, the coins and the puff of smoke.</summary>
public class Monster_Death : Character_Death
{
    protected Monster_Script Monster => (Monster_Script)charClass;

    /// <summary>The end of the range from which the number of coins is drawn.</summary>
    private static float DropLimit => Tuning.Value(GameDataKeys.Define_MONSTER_DROP_GOLD_MAX_AMOUNT) + 1;

    private static bool IsStorageShown => FieldSystem_Manager.Instance.IsLobby && Field_Lobby_Manager.Instance.storageClass.IsActiveState;

    public override void OnDeath_Func(bool isImmediately, IFieldSearchable? killer, bool isListOut)
    {
        FieldSystem_Manager.Instance.KilledMonster_Func(Monster, !isImmediately);
        if (killer is Hero_Script && IsStorageShown)
        {
            // Enough for every coin to be worth something, so that the hero has a load to carry to the box.
            Monster.RewardGold = (int)DropLimit;
            OnReward_Func(killer);
        }

        base.OnDeath_Func(isImmediately, killer, isListOut);
    }

    public virtual void OnReward_Func(IFieldSearchable? attacker)
    {
        var count = (int)Random_C.Random_Func(Tuning.Value(GameDataKeys.Define_MONSTER_DROP_GOLD_MIN_AMOUNT), DropLimit);
        for (var i = 0; i < count; i++)
            FieldItemControl_Manager.Instance.Activate_Func(
                FieldItemType.Gold, CharPos, Monster.RewardGold / count, attacker as Hero_Script);
    }

    public override void DeathDone_Func(bool isImmediately)
    {
        if (!isImmediately)
            Effect_Script.Activate_Func(EffectType.Death, Monster);
        base.DeathDone_Func(isImmediately);
    }

    protected override void ReturnPool_Func() => PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.Monster_Normal_Prefab, Monster);
}
