/*
 * Takes a text from the pool of its print type, hands the character to PrintPlacement, and sets
 * the position and the words. PrintPlacement then looks for a clear place on its next LateUpdate,
 * starting from that position. When the clip ends, the text goes back to its pool.
 */
namespace Driftward.Game;

/// <summary>
/// A floating combat text. Its template's clip plays when it is shown, and must end in <see cref="CallAni_Deactivate_Func"/>.
/// </summary>
public class UI_DamagePrint_Script : Component, IPooler
{
    public required DamagePrintType damagePrintType;
    public required Label printTMP;
    public required PrintPlacement placementClass;

    /// <summary>
    /// A target that is not a character gives no bearer, so its text stays over the spot where it
    /// began.
    /// </summary>
    public static void Activate_Func(
        IFieldSearchable target, int value, DamagePrintType damagePrintType, BoneType boneType, bool isWorldPos) =>
        Activate_Func(target.GetBonePos_Func(boneType), value.ToString_Func(), damagePrintType, isWorldPos, target as Character_Script);

    /// <param name="bearer">The text goes along with this character.</param>
    public static void Activate_Func(
        Vector2 pos, string valueText, DamagePrintType damagePrintType, bool isWorldPos, Character_Script? bearer = null)
    {
        if (damagePrintType == DamagePrintType.None) return;
        // Gains get a leading Plus: a Heal of "25" is shown as Plus and then "25", while other
        // types show the bare value.
        bool isGain = damagePrintType is DamagePrintType.Heal or DamagePrintType.CriticalHeal or DamagePrintType.EnergyRecovery;
        var print = Take<UI_DamagePrint_Script>(damagePrintType);
        print.placementClass.SetBearer_Func(bearer);
        print.ActivateElem_Func(pos, isGain ? StringBuilder_C.Plus + valueText : valueText, isWorldPos);
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    /// <summary>
    /// With isWorldPos the position is converted through the camera; otherwise it is used as a
    /// screen position.
    /// </summary>
    public void ActivateElem_Func(Vector2 pos, string value, bool isWorldPos)
    {
        if (isWorldPos) Node.PlaceOver(pos);
        else Node.Position = pos;
        printTMP.Text = value;
    }

    /// <summary>
    /// The pool is found from the template's own damagePrintType, which must equal the type that
    /// was passed to Take.
    /// </summary>
    public void Deactivate_Func() => ScreenPool.Return(PoolingSystem_Manager.GetPoolingType_Func(damagePrintType), this);

    public void CallAni_Deactivate_Func() => Deactivate_Func();

    protected static T Take<T>(DamagePrintType damagePrintType) where T : UI_DamagePrint_Script =>
        ScreenPool.Take<T>(PoolingSystem_Manager.GetPoolingType_Func(damagePrintType), UI_DamagePrint_Manager.Instance.Node);
}
