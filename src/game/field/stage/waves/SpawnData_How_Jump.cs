namespace Driftward.Game;

/// <summary>The monster leaps in from elsewhere.</summary>
public sealed record SpawnData_How_Jump(Node jumpStartPosTrf, float jumpHeight, float spawnTime, float warningRadius = .5f)
    : SpawnData_How(spawnTime, warningRadius)
{
    public override HowType GetHowType => HowType.Jump;
}
