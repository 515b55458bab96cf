/*
 * Names the physique grades of a figure and meets the pool's contract with an empty initialiser.
 */
namespace Driftward.Game;

/// <summary>The figure of a character.</summary>
public class Character_View_Script : Component, IPooler
{
    public enum PhysiqueGrade
    {
        None = 0,
        Small = 10,
        Medium = 20,
        Large = 30,
    }

    public void InitializedByPoolingSystem() { }
}
