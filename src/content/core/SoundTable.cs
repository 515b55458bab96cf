/*
 * Derives the sound table from the enums and builds the sound node that plays from it. Five tracks
 * are named by hand, while world music and effects get one record for each enum value except None,
 * with the clip looked up by that value. Build puts the channels and then the manager on a single
 * node. A new world or effect thus needs a matching sound, and an effect also needs a place in
 * IsOfField.
 */
using static Driftward.Game.SoundDataTable;
using static Driftward.Game.SoundDataTable.SfxType;

namespace Driftward.Content;

/// <summary>Which score plays for what. The scores carry their own loudness, so the volumes here only set music under effects.</summary>
public static class SoundTable
{
    private const int MusicChannels = 2, EffectChannels = 12;
    private const float MusicVolume = .5f, FieldVolume = .6f, ScreenVolume = .8f;

    /// <summary>
    /// Each read makes a new table and looks up its clips again, so keep the result instead of
    /// reading it repeatedly.
    /// </summary>
    public static SoundDataTable Table => new()
    {
        bgmRecordArr =
        [
            Music(BgmType.Lobby, "lobby"),
            Music(BgmType.Shop, "shop"),
            Music(BgmType.Tower, "tower"),
            Music(BgmType.Prologue, "prologue"),
            Music(BgmType.EquipDungeon, "dungeon"),
            .. Enum.GetValues<WorldType>().Where(world => world != WorldType.None).Select(WorldMusic),
        ],
        sfxRecordArr = [.. Enum.GetValues<SfxType>().Where(type => type != None).Select(Effect)],
    };

    public static SoundSystem_Manager Build(Node parent)
    {
        var node = parent.AddChild("Sound");
        // Each channel is a separate component on the same node: 2 for music and 12 for effects.
        T[] Channels<T>(int count) where T : Component, new() => [.. Enumerable.Range(0, count).Select(_ => node.Add(new T()))];

        return node.Add(new SoundSystem_Manager
        {
            table = Table,
            bgmClassArr = Channels<SoundSystem_Bgm_Script>(MusicChannels),
            sfxClassArr = Channels<SoundSystem_Sfx_Script>(EffectChannels),
        });
    }

    private static BgmData Music(BgmType type, string piece) =>
        new() { bgmType = type, clip = Sound.Get($"music/{piece}"), volume = MusicVolume };

    private static BgmData WorldMusic(WorldType world) =>
        new() { bgmType = BgmType.World, worldType = world, worldGrade = 0, clip = Sound.Get("music", world), volume = MusicVolume };

    /// <summary>
    /// One test decides both the in-game flag and the volume: Monster_JumpImpact is flagged and
    /// gets .6, UI_Normal is not and gets .8.
    /// </summary>
    private static SfxData Effect(SfxType type)
    {
        var isOfField = IsOfField(type);
        var volume = isOfField ? FieldVolume : ScreenVolume;
        return new() { sfxType = type, clip = Sound.Get("effects", type), isIngameSfx = isOfField, volume = volume };
    }

    /// <summary>
    /// There is no default arm, so a value missing from the lists throws when the table is built,
    /// rather than silently counting as a screen sound.
    /// </summary>
    private static bool IsOfField(SfxType type) => type switch
    {
        Ingame_NormalHit or Ingame_CritHit or Monster_JumpImpact => true,
        Skill_Red or Skill_Nana or Skill_Robin or Skill_Thunderer or Skill_Kiba or Skill_Thebe or Skill_Horus or Skill_Anubis => true,
        Skill_Hathor or Skill_Sigurd or Skill_Ragnar or Skill_Frigg or Skill_Meteus or Skill_Gunnhild or Skill_Brunhild => true,
        Skill_Heimdall => true,
        None or UI_Normal or UI_MainMenuTap or UserLevelUp or IdleBox_Open or TimeWarp or Diamond_Collect or CommonCollect => false,
        HeroDrawSetting or HeroDrawStart_Normal or HeroDrawStart_Epic or HeroStone_Touch or HeroStone_UpTier or NewHero => false,
        WhiteOut or BossIntro or Result_Win or Result_Lose or WorldClearStamp => false,
        Equip_Equipment or Equip_Upgrade_Try or Equip_Upgrade_Success or Equip_Upgrade_Fail => false,
    };
}
