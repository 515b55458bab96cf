/*
 * Starts each piece at volume 0 and moves the volume towards its target one step at a time, where
 * a new fade replaces the one still running.
 */
namespace Driftward.Game;

/// <summary>A music channel, which fades in and out on game time.</summary>
public sealed class SoundSystem_Bgm_Script : SoundSystem_Script
{
    private Routine? fadeCor;

    private static float FadeStep => Time.Delta * DataBase_Manager.Instance.sound.bgmFadeSpeed;

    public void Activate_Func(SoundDataTable.BgmData record, bool isLooping = true)
    {
        (audioSource.Volume, audioSource.Clip, audioSource.Loop) = (0, record.clip, isLooping);
        audioSource.Play();
        FadeTo(record.volume);
    }

    /// <summary>The piece plays on, unheard.</summary>
    public override void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
            FadeTo(0);
    }

    private void FadeTo(float volume)
    {
        fadeCor?.Stop();
        fadeCor = StartRoutine(Fade_Cor(Math.Clamp(volume, 0, 1)));
    }

    private IEnumerator Fade_Cor(float target)
    {
        while (audioSource.Volume != target)
        {
            // Clamping the target to one step around the present volume lands on it exactly, which
            // ends the loop: from 0.45 to 0.5 with a step of 0.1 gives 0.5, not 0.55.
            audioSource.Volume = Math.Clamp(target, audioSource.Volume - FadeStep, audioSource.Volume + FadeStep);
            yield return null;
        }
    }
}
