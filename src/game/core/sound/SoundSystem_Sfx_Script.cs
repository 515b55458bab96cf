/*
 * Plays each effect once after setting the volume of the whole channel, which stays until the next
 * effect changes it.
 */
namespace Driftward.Game;

/// <summary>An effect channel. Effects overlap on it.</summary>
public sealed class SoundSystem_Sfx_Script : SoundSystem_Script
{
    public void Activate_Func(SoundDataTable.SfxData record)
    {
        audioSource.Volume = record.volume;
        audioSource.PlayOnce(record.clip);
    }

    public override void Deactivate_Func(bool isInit = false) => audioSource.Volume = 0;
}
