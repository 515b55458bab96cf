/*
 * Opens its zone at a point; a character target is turned into the point where it stands at that
 * moment.
 */
namespace Driftward.Game;

/// <summary>Opens a ground zone.</summary>
public sealed class SkillData_Function_SpawnZone : SkillData_Function
{
    public required ExternalZoneData zoneData;

    public override FunctionType GetFunctionType => FunctionType.SpawnZone;

    /// <summary>
    /// Forwarding bypasses the base's character overload, so targetOnEff plays at the spot and not
    /// on the character.
    /// </summary>
    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass) =>
        Activate_Func(subscribedCharClass, targetCharClass.GetPos_Func(), FieldSearchableType.None);

    public override void Activate_Func(Character_Script subscribedCharClass, Vector2 targetPos, FieldSearchableType targetSearchableType)
    {
        zoneData.Activate_Func(subscribedCharClass, targetPos, isReturnPool: false);
        base.Activate_Func(subscribedCharClass, targetPos, targetSearchableType);
    }
}
