/*
 * Lists the kinds of summoned unit under fixed numbers, where a normal form and its elite form are
 * neighbours, as 20 and 21.
 */
namespace Driftward.Game;

/// <summary>A summoned unit.</summary>
public class Abnormal_Summon_Script : Component
{
    public enum SummonType
    {
        None = 0,
        Shield_Normal = 10,
        Shield_Elite = 11,
        ScareCrow_Normal = 20,
        ScareCrow_Elite = 21,
        SnowMan = 30,
        FireSpirit_Normal = 100,
        FireSpirit_Elite = 101,
    }
}
