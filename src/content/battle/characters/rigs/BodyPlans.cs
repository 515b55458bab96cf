namespace Driftward.Content;

/// <summary>Reads the body plan that a figure's file declares.</summary>
public static class BodyPlans
{
    public static BodyPlan Of(Figure figure) => figure.Trait("plan")!.ToEnum<BodyPlan>();
}
