/*
 * Lets callers hand over effect, sound and shake settings untested, because each is compared with
 * None here before its system is called. The shorter effect overloads pass None as the sound and
 * go through the full ones, which differ in whether the effect is given a target or a fixed
 * position.
 */
namespace Driftward.Game;

/// <summary>Plays a template's optional visuals, sounds and shakes. None plays nothing.</summary>
internal static class CombatCue
{
    public static void Play(EffectType effect, SoundDataTable.SfxType sound, IFieldSearchable target)
    {
        if (effect != EffectType.None)
            Effect_Script.Activate_Func(effect, target);
        // Outside the condition, so a cue without an effect is still heard.
        Play(sound);
    }

    public static void Play(EffectType effect, SoundDataTable.SfxType sound, Vector2 position)
    {
        if (effect != EffectType.None)
            Effect_Script.Activate_Func(effect, position);
        Play(sound);
    }

    public static void Play(EffectType effect, IFieldSearchable target) => Play(effect, SoundDataTable.SfxType.None, target);

    public static void Play(EffectType effect, Vector2 position) => Play(effect, SoundDataTable.SfxType.None, position);

    public static void Play(SoundDataTable.SfxType sound)
    {
        if (sound != SoundDataTable.SfxType.None)
            SoundSystem_Manager.Instance.PlaySfx_Func(sound);
    }

    public static void Shake(CameraSystem_Manager.ShakeType shake)
    {
        if (shake != CameraSystem_Manager.ShakeType.None)
            CameraSystem_Manager.Instance.OnShake_Func(shake);
    }
}
