namespace Driftward.Game;

/// <summary>Plays the effects, sounds and shakes of skill parts, any of which a part may leave at None.</summary>
internal static class SkillCues
{
    public static void Show(EffectType effect, IFieldSearchable target)
    {
        if (effect != EffectType.None) Effect_Script.Activate_Func(effect, target, true);
    }

    public static void Show(EffectType effect, Vector2 point)
    {
        if (effect != EffectType.None) Effect_Script.Activate_Func(effect, point, true);
    }

    public static void Play(SoundDataTable.SfxType sound)
    {
        if (sound != SoundDataTable.SfxType.None) SoundSystem_Manager.Instance.PlaySfx_Func(sound);
    }

    public static void Shake(CameraSystem_Manager.ShakeType shake)
    {
        if (shake != CameraSystem_Manager.ShakeType.None) CameraSystem_Manager.Instance.OnShake_Func(shake);
    }
}
