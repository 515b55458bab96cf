namespace Driftward.Game;

/// <summary>A chapter boss's reward is paid at once, and shown as a stream of coins that fly to the heroes in turn.</summary>
public sealed class ChapBoss_Death : Monster_Death
{
    private const int CoinCount = 30;
    private const float CoinInterval = .1f;

    public override void OnReward_Func(IFieldSearchable? attacker) => Coroutine_C.StartCoroutine_Func(OnReward_Cor());

    protected override void ReturnPool_Func() => PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.Monster_ChapBoss_Prefab, Monster);

    private IEnumerator OnReward_Cor()
    {
        StageSystem_Manager.Instance.EarnGold_Func(Monster.RewardGold);
        var heroes = StageSystem_Manager.Instance.GetHeroClassArr_Func();

        // The stream ends with the party, so that no coin falls after the field has been cleared away.
        for (var i = 0; i < CoinCount && Array.Exists(heroes, static hero => hero.IsAlive); i++)
        {
            FieldItemControl_Manager.Instance.Activate_Func(FieldItemType.Gold, CharPos, 0, heroes[i % heroes.Length]);
            yield return Coroutine_C.GetWaitForSeconds_Cor(CoinInterval);
        }
    }
}
