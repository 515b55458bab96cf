using static Driftward.Game.SoundDataTable;

namespace Driftward.Content;

/// <summary>Which score plays for what. The scores carry their own loudness, so the volumes here only set music under effects.</summary>
public static class SoundTable
{
    private const int MusicChannels = 2, EffectChannels = 12;
    private const float MusicVolume = .5f, FieldVolume = .6f, ScreenVolume = .8f;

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
        sfxRecordArr = [.. Enum.GetValues<SfxType>().Where(type => type != SfxType.None).Select(Effect)],
    };

    public static SoundSystem_Manager Build(Node parent)
    {
        var node = parent.AddChild("Sound");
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

    private static SfxData Effect(SfxType type)
    {
        var isOfField = type is >= SfxType.Ingame_NormalHit and <= SfxType.Monster_JumpImpact;
        var volume = isOfField ? FieldVolume : ScreenVolume;
        return new() { sfxType = type, clip = Sound.Get("effects", type), isIngameSfx = isOfField, volume = volume };
    }
}
