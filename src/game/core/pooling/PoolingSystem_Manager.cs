namespace Driftward.Game;

/// <summary>
/// Owns every pool. A spawned object is neither shown nor reset: its user fills and shows it, and hides it before returning it.
/// </summary>
public sealed partial class PoolingSystem_Manager : Component
{
    public static PoolingSystem_Manager Instance = null!;

    /// <summary>The hero and monster views. A broken entry ends the list.</summary>
    public required PoolingData[] poolingDataArr_CharView;

    /// <summary>Every other pool. An entry's key decides when it is created and under which group.</summary>
    public required PoolingData[] poolingDataArr;

    public required Node heroGroupTrf, monsterGroupTrf, fieldGroupTrf, stageGroupTrf, projectileGroupTrf, effectGroupTrf, skillGroupTrf;
    public required Node warningGroupTrf, summonWayGroupTrf, abnormalConditionGroupTrf, lobbyGroupTrf, zoneGroupTrf, equipGroupTrf;
    public required Node uiGroupTrf, uiGroupTrf_StageIslandElem;

    private PoolingSystemManager<PoolingType> poolingSystemManager = null!;
    private PoolingSystemManager<string> poolingSystemManager_string = null!;

    /// <summary>One loading step each. The overlays wait for the second pass, as they need the main scene.</summary>
    private enum Batch { Characters, Field, Combat, Screens, LobbyAndEquipment, Overlays }

    public Node FieldGroupTrf => fieldGroupTrf;

    public Node SkillGroupTrf => skillGroupTrf;

    /// <inheritdoc cref="PoolingContainer.Lent"/>
    public IEnumerable<(IPooler Pooled, double Since)> Lent =>
        poolingSystemManager.Lent.Concat(poolingSystemManager_string.Lent);

    public IEnumerator Init_Cor(int layer)
    {
        Batch[] batches = layer switch
        {
            0 => [Batch.Characters, Batch.Field, Batch.Combat, Batch.Screens, Batch.LobbyAndEquipment],
            1 => [Batch.Overlays],
            _ => [],
        };
        if (layer == 0)
        {
            Instance = this;
            poolingSystemManager = new(Node, EnumCompare<PoolingType>.Instance);
            poolingSystemManager_string = new(Node);
        }

        foreach (var batch in batches)
        {
            GeneratePools(batch);
            yield return UI_Title_Manager.Instance.OnLoading_Cor();
        }
    }

    /// <summary>A key that has a pool already keeps it.</summary>
    public void GeneratePool_Func<T>(PoolingData entry, Node? groupTrf = null) where T : class, IPooler
    {
        if (entry.poolingObj is null)
            Log.Error($"Null : {entry}");
        else
            poolingSystemManager.GeneratePool<T>(entry.poolingType, entry.poolingObj, entry.poolingNum, entry.isSetParentTrf, groupTrf);
    }

    public bool TryGeneratePool_Func<T>(string key, Func<Node> template, Node? groupTrf = null) where T : class, IPooler =>
        poolingSystemManager_string.TryGeneratePool<T>(key, template, loadCount: 0, isSetParent: true, groupTrf);

    public bool IsGeneratePool_Func<T>(string key) where T : class, IPooler => poolingSystemManager_string.IsGeneratedPool<T>(key);

    /// <summary>Null when the key has no pool, or its objects are no <typeparamref name="T"/>.</summary>
    public T? Spawn_Func<T>(PoolingType poolingType) where T : class => poolingSystemManager.Spawn<T>(poolingType);

    /// <inheritdoc cref="Spawn_Func{T}(PoolingType)"/>
    public T? Spawn_Func<T>(string key) where T : class => poolingSystemManager_string.Spawn<T>(key);

    public T? Spawn_AbnormalFinishCondition_Func<T>(PoolingType poolingType) where T : class => Spawn_Func<T>(poolingType);

    public Character_View_Script? Spawn_Func(MonsterType monsterType, MonsterGrade monsterGrade) =>
        Spawn_Func<Character_View_Script>(GetPoolingType_Func(monsterType, monsterGrade));

    public Projectile_Script? Spawn_Func(ProjectileType projectileType) =>
        Spawn_Func<Projectile_Script>(GetPoolingType_Func(projectileType));

    public Skill_ChapBoss_Script? GetChapBossSkill_Func(SkillType skillType) =>
        Spawn_Func<Skill_ChapBoss_Script>(GetPoolingType_Func(skillType));

    /// <summary>A text that names no summon way means StandOnGround.</summary>
    public SkillData_SummonWay? GetSummonWay_Func(string? summonWayID) =>
        Spawn_Func<SkillData_SummonWay>(GetPoolingType_Func(ParseOr(summonWayID, SkillData_SummonWay.SummonWay.StandOnGround)));

    /// <summary>Always moves the object back under its group, whatever the pool's entry says.</summary>
    public void Despawn_Func<T>(T component, PoolingType poolingType) where T : class => Despawn_Func(poolingType, component);

    public void Despawn_Func<T>(PoolingType poolingType, T component, bool isSetParent = true) where T : class =>
        poolingSystemManager.Despawn(poolingType, component, isSetParent);

    /// <summary>Re-parents as the pool's entry says.</summary>
    public void Despawn_Func(ProjectileType projectileType, Projectile_Script projectile) =>
        poolingSystemManager.Despawn(GetPoolingType_Func(projectileType), projectile);

    public void Despawn_Func<T>(string key, T component) where T : class => poolingSystemManager_string.Despawn(key, component, true);

    private void GeneratePools(Batch batch)
    {
        foreach (var entry in poolingDataArr)
        {
            var place = GetPlace(entry.poolingType);
            if (place.Batch == batch)
            {
                var group = entry.poolingType == PoolingType.UI_Toast ? UI_Toast_Manager.Instance.elemGroupTrf : place.Group;
                GeneratePool_Func<IPooler>(entry, group);
            }
        }

        if (batch == Batch.Characters)
            GenerateViewPools();
    }

    private void GenerateViewPools()
    {
        foreach (var entry in poolingDataArr_CharView)
        {
            if (entry.poolingObj is null || entry.poolingType == PoolingType.None)
            {
                Log.Error($"Char View Pool Data : {entry}");
                return;
            }

            var name = entry.poolingType.ToString();
            GeneratePool_Func<IPooler>(entry, name.Contains("Hero") ? heroGroupTrf : name.Contains("Monster") ? monsterGroupTrf : null);
        }
    }

    /// <summary>Goes by the number ranges of <see cref="PoolingType"/>. A pool without a group gets one of its own.</summary>
    private (Batch Batch, Node? Group) GetPlace(PoolingType key) => key switch
    {
        < PoolingType.Projectile_Nana => (Batch.Characters, null),
        < PoolingType.FieldStage => (Batch.Field, projectileGroupTrf),
        < PoolingType.FieldItem => (Batch.Field, stageGroupTrf),
        < PoolingType.Effect_Damaged_Common => (Batch.Field, fieldGroupTrf),
        < PoolingType.Skill_NormalAttack_Melee => (Batch.Combat, effectGroupTrf),
        < PoolingType.Skill_SummonWay_StandTheGround => (Batch.Combat, skillGroupTrf),
        < PoolingType.Abnormal_Common_StatChanger => (Batch.Combat, summonWayGroupTrf),
        < PoolingType.Island_Grass_A => (Batch.Combat, abnormalConditionGroupTrf),
        >= PoolingType.Projectil_Abnormal_Poison and <= PoolingType.Projectil_Abnormal_Summon => (Batch.Field, projectileGroupTrf),
        < PoolingType.Zone_FireWall => (Batch.LobbyAndEquipment, lobbyGroupTrf),
        < PoolingType.Warning_CircleArea => (Batch.LobbyAndEquipment, zoneGroupTrf),
        PoolingType.Warning_CircleArea => (Batch.Combat, warningGroupTrf),
        < PoolingType.UI => (Batch.LobbyAndEquipment, equipGroupTrf),
        < PoolingType.UI_Curve_Base or PoolingType.UI_Toast => (Batch.Overlays, null),
        PoolingType.UI_FieldCharHpBar_Elem => (Batch.Overlays, uiGroupTrf),
        PoolingType.UI_StageIsland_Elem => (Batch.Screens, uiGroupTrf_StageIslandElem),
        PoolingType.UI_Abnormal_Elem or PoolingType.UI_Abnormal_ElemGroup or PoolingType.UI_BattlePass_RewardGroup => (Batch.Screens, null),
        _ => (Batch.Screens, uiGroupTrf),
    };

    /// <summary>A pool entry that builds nothing ahead unless it is told to.</summary>
    public sealed class PoolingData2 : PoolingData
    {
        public PoolingData2() => poolingNum = 0;
    }
}
