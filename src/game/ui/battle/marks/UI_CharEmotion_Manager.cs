/*
 * Creates the bubble pool and starts a bubble from it on request. A bubble follows its caller and
 * returns to the pool by itself, so nothing here keeps track of it.
 */
namespace Driftward.Game;

/// <summary>The parent of the emotion bubbles, whose pool it creates.</summary>
public sealed class UI_CharEmotion_Manager : Component
{
    public static UI_CharEmotion_Manager Instance = null!;

    public required PoolingData poolingData_exclamation;

    public static PoolingType GetPoolingType_Func(CharEmotionType emotionType) =>
        emotionType == CharEmotionType.Exclamation ? PoolingType.UI_CharEmotion_Exclamation : PoolingType.None;

    /// <summary>
    /// Layer 0 sets Instance and layer 1 builds the pool; Activate_Func needs both.
    /// </summary>
    public void Init_Func(int layer)
    {
        if (layer == 0) Instance = this;
        else if (layer == 1) PoolingSystem_Manager.Instance.GeneratePool_Func<UI_CharEmotion_Script>(poolingData_exclamation, Node);
    }

    public void Activate_Func(CharEmotionType emotionType, Node callerTrf) =>
        ScreenPool.Take<UI_CharEmotion_Script>(GetPoolingType_Func(emotionType), Node).Activate_Func(callerTrf);
}
