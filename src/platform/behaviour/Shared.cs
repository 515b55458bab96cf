namespace Driftward.Platform;

/// <summary>A variable that several tasks of one tree hold in common.</summary>
public class Shared<T>
{
    public T Value { get; set; } = default!;
}
