namespace Driftward.Game;

/// <summary>Emotion marks over characters.</summary>
public sealed class UI_CharEmotion_Manager : Component
{
    public void Init_Func(int layer) { }
}
