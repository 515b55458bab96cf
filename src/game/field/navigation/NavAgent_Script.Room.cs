namespace Driftward.Game;

// Keeping apart, so that nobody is hidden. It shifts the agent and leaves its velocity alone, so nobody turns round for it.
public sealed partial class NavAgent_Script
{
    /// <summary>Figures are taller than they are wide, so one behind another needs a longer gap, and is pushed to the side.</summary>
    private static readonly Vector2 Shape = new(1, 1.3f);

    /// <summary>Units a second.</summary>
    private const float ShuffleSpeed = 2.2f;

    /// <summary>The distance over which the shuffle slows down, and the share of its speed at which it stops.</summary>
    private const float ShuffleEase = .5f, LeastShuffle = .1f;

    /// <summary>For each this many on the field an agent looks round a step later, so a crowd costs no more a head.</summary>
    private const int AgentsPerLook = 12;

    /// <summary>Two agents keep the narrower of their gaps between them. With 0 this one never makes room.</summary>
    public float standingGap;

    public IFootwork? footwork;

    private Vector2 pressure;
    private int stepsToLook;

    /// <summary>What the agent's owner has to say about its shuffling.</summary>
    public interface IFootwork
    {
        /// <summary>False in a leap or in hiding, when nobody makes room for it.</summary>
        bool IsInTheWay { get; }

        /// <summary>The closest that it may come to a point and still go on with what it is doing.</summary>
        Vector2 GetLeashedPos_Func(Vector2 point);
    }

    private void MakeRoom()
    {
        if (--stepsToLook < 0) LookRound();
        if (pressure.Length() < LeastShuffle) return;

        // A walker only steps aside, or whoever stood in its way would hold it up.
        var aside = MovingDirection.Rotated(90);
        var shuffle = HasPath ? 2 * Vector2.Dot(pressure, aside) * aside : pressure;
        var next = ThisPosition + shuffle.Limited(1) * ShuffleSpeed * Time.Delta;
        next = footwork?.GetLeashedPos_Func(next) ?? next;
        if (GetNavMapClass_Func().CheckPointIsValid_Func(next)) ThisPosition = next;
    }

    private void LookRound()
    {
        var (agents, position) = (FieldSystem_Manager.Instance.GetAllAgentList_Func(), ThisPosition);
        (pressure, stepsToLook) = (Vector2.Zero, agents.Count / AgentsPerLook);
        foreach (var other in agents)
        {
            var (away, gap) = ((position - other.ThisPosition) / Shape, Math.Min(standingGap, other.standingGap));
            if (away.LengthSquared() >= gap * gap || !other.isActive || other.footwork?.IsInTheWay == false) continue;
            // The push fades out towards the gap, so that somebody between two others comes to rest instead of trembling.
            pressure += away.Normalized() / Shape * (gap - away.Length()) / ShuffleEase;
        }
    }
}
