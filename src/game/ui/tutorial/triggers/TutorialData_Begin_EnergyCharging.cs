/*
 * Passes only when the hero reported as charged is the one named here.
 */
namespace Driftward.Game;

/// <summary>A hero's skill has become ready.</summary>
public sealed class TutorialData_Begin_EnergyCharging(HeroType heroType) : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.EnergyCharging;

    public bool CheckPass_Func(HeroType chargedType) => chargedType == heroType;
}
