/*
 * Splits death in two steps: OnDeath_Func notes the type of field, and DeathDone_Func compares it
 * with the current one. A tombstone appears only if the death was not immediate and the type is
 * still the same. Only in the lobby is the tombstone told to revive the hero.
 */
namespace Driftward.Game;

/// <summary>A hero's death leaves a tombstone, from which it rises again in the lobby.</summary>
public sealed class Hero_Death : Character_Death
{
    private FieldSystem_Script.FieldType dieFieldType;

    private Hero_Script Hero => (Hero_Script)charClass;

    public override void OnDeath_Func(bool isImmediately, IFieldSearchable? killer, bool isListOut)
    {
        base.OnDeath_Func(isImmediately, killer, isListOut);
        FieldSystem_Manager.Instance.KilledHero_Func(Hero);
        dieFieldType = FieldSystem_Manager.Instance.GetFieldType;
    }

    public override void DeathDone_Func(bool isImmediately)
    {
        // Read before the base call, so that the tombstone stands where the hero fell whatever the
        // base does with the node.
        var position = CharPos;
        base.DeathDone_Func(isImmediately);
        if (!isImmediately && dieFieldType == FieldSystem_Manager.Instance.GetFieldType)
        {
            var tombStone = TombStone_Script.Activate_Func(position);
            // Needs the hero's key, which Hero_Script.DeathDone_Func sets to -1 only after its own
            // base call.
            if (dieFieldType == FieldSystem_Script.FieldType.Lobby)
                tombStone.Revive_Func(Hero.UserHeroKey, GetPartyOrder());
        }

        dieFieldType = FieldSystem_Script.FieldType.None;
    }

    protected override void ReturnPool_Func() => PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.Hero_Prefab, Hero);

    /// <summary>-1 for a hero that is no longer in the party.</summary>
    private int GetPartyOrder()
    {
        var party = UserSystem_Manager.Instance.stage.GetDeployHeroData_Func(StageType.Normal, ElementalType.None);
        // With a party of 7, 12, 5 and the key 12 this gives slot 1.
        return Enumerable.Range(0, party.Length).FirstOrDefault(slot => party[slot] == Hero.UserHeroKey, -1);
    }
}
