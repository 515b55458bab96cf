/*
 * Looks up records of the sound table and plays them on two sets of channels, one for music and
 * one for effects. Init_Func(0) has to come first, as it fills the dictionaries and queues that
 * the play methods read; Init_Func(1) then applies the player's switches. A new piece of music
 * takes the next channel while the former one fades out. Switching sound on or off only sets the
 * channels' mute, so fades carry on underneath.
 */
using static Driftward.Game.SoundDataTable;

namespace Driftward.Game;

/// <summary>Plays music and effects on channels that are used in turn, so that one piece fades out while the next fades in.</summary>
public sealed class SoundSystem_Manager : Component
{
    private const int WorldGrades = 4;

    public static SoundSystem_Manager Instance = null!;

    public required SoundDataTable table;
    public required SoundSystem_Bgm_Script[] bgmClassArr;
    public required SoundSystem_Sfx_Script[] sfxClassArr;

    private readonly Dictionary<BgmType, BgmData> bgmDataDic = [];
    private readonly Dictionary<WorldType, BgmData?[]> worldBgmDataDic = [];
    private readonly Dictionary<SfxType, SfxData> sfxDataDic = [];
    private readonly CirculateQueue<SoundSystem_Bgm_Script> bgmCQ = new();
    private readonly CirculateQueue<SoundSystem_Sfx_Script> sfxCQ = new();
    private SoundSystem_Bgm_Script currentBgmClass = null!;

    private static UserSystem_Manager.Common Switches => UserSystem_Manager.Instance.common;

    private static bool IsFieldCovered =>
        FieldSystem_Manager.Instance.GetFieldType == FieldSystem_Script.FieldType.Lobby
        && !UI_BottomMenu_Manager.Instance.IsMainLobby_Func();

    /// <summary>Plays a record on the first effect channel, also before start-up has reached the sound.</summary>
    public static void PlaySfx_Func(SfxData record) =>
        (Instance ?? Scenes.Find<SoundSystem_Manager>())?.sfxClassArr[0].Activate_Func(record);

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            IndexTable();
            PrepareChannels();
        }
        else if (layer == 1)
        {
            SetBgm_Func(Switches.GetBgm_Func());
            SetSfx_Func(Switches.GetSfx_Func());
        }
    }

    public void PlayBgm_Func(BgmType bgmType, bool isLooping = true) => PlayBgm_Func(bgmDataDic.GetValue_Func(bgmType), isLooping);

    /// <summary>Every grade of a world plays the piece of grade 0.</summary>
    public void PlayBgm_Func(WorldType worldType, int worldGrade) => PlayBgm_Func(worldBgmDataDic.GetValue_Func(worldType)?[0]);

    public void PlayBgm_Func(BgmData? record, bool isLooping = true)
    {
        // A type or world without a record ends up here as null, and the current piece plays on.
        if (record is null)
            return;

        // The fade-out is started before the next channel is taken. Should the queue hand back the
        // same channel, Activate_Func then replaces that fade-out; in the reverse order the new
        // piece would be faded to silence.
        currentBgmClass.Deactivate_Func();
        currentBgmClass = bgmCQ.Dequeue_Func();
        currentBgmClass.Activate_Func(record, isLooping);
    }

    public void PlaySfx_Func(SfxType sfxType)
    {
        // The field is checked only for records marked isIngameSfx; the others play whatever
        // screen is open.
        if (sfxDataDic.GetValue_Func(sfxType) is { } record && !(record.isIngameSfx && IsFieldCovered))
            sfxCQ.Dequeue_Func().Activate_Func(record);
    }

    public void SetBgm_Func(bool isOn) => Switch(bgmClassArr, isOn);

    public void SetSfx_Func(bool isOn) => Switch(sfxClassArr, isOn);

    /// <summary>Silences everything for a while. What the player has switched off stays off.</summary>
    public void SetSound_Func(bool isOn)
    {
        if (Switches.GetBgm_Func())
            SetBgm_Func(isOn);
        if (Switches.GetSfx_Func())
            SetSfx_Func(isOn);
    }

    private static void Switch(IEnumerable<SoundSystem_Script> channels, bool isOn)
    {
        foreach (var channel in channels)
            channel.SetOn_Func(isOn);
    }

    private void IndexTable()
    {
        foreach (var record in table.bgmRecordArr)
        {
            if (record.bgmType == BgmType.World)
            {
                // The first record of a world creates its four empty slots, and later ones find
                // them there. Grades 0 and 2 alone give record, null, record, null. A grade
                // outside 0 to 3 throws on the next line.
                worldBgmDataDic.TryAdd(record.worldType, new BgmData?[WorldGrades]);
                worldBgmDataDic[record.worldType][record.worldGrade] = record;
            }
            else
            {
                bgmDataDic.Add(record.bgmType, record);
            }
        }

        foreach (var record in table.sfxRecordArr)
            sfxDataDic.Add(record.sfxType, record);
    }

    private void PrepareChannels()
    {
        foreach (var channel in bgmClassArr.Concat<SoundSystem_Script>(sfxClassArr))
            channel.Init_Func();

        bgmCQ.Enqueue_Func(bgmClassArr);
        sfxCQ.Enqueue_Func(sfxClassArr);
        // Takes a channel before any music plays, so that the first PlayBgm_Func has one to
        // deactivate.
        currentBgmClass = bgmCQ.Dequeue_Func();
    }
}
