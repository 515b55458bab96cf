/*
 * Wraps one audio channel with a mute that leaves its volume alone, while subclasses decide how to
 * fall silent.
 */
namespace Driftward.Game;

/// <summary>One audio channel.</summary>
public abstract class SoundSystem_Script : Component
{
    public readonly AudioChannel audioSource = new();

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void SetOn_Func(bool isOn) => audioSource.Mute = !isOn;

    public abstract void Deactivate_Func(bool isInit = false);
}
