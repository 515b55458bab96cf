/*
 * Adds a colour to a character on one layer or clears that layer, as isAdditional says, so undoing
 * a tint takes a second instance with the same layer.
 */
namespace Driftward.Game;

/// <summary>Tints a character, or takes that tint off again.</summary>
public sealed class ZoneData_Function_BodyColorChange : ZoneData_Function
{
    public required int layer;
    public Color color = Color.White;
    public bool isAdditional = true;

    public override FunctionType GetFunctionType => FunctionType.BodyColorChange;

    public override void Activate_Func(IFieldSearchable iTarget)
    {
        // Searchables that are not characters are skipped.
        if (iTarget is not Character_Script character)
            return;

        if (isAdditional)
            character.ActivateAdditionalColor_Func(color, layer);
        else
            character.DeactivateAdditionalColor_Func(layer);
    }
}
