namespace Driftward.Platform;

/// <summary>All that another <see cref="Skeleton"/> needs to show the same character.</summary>
public sealed record SkeletonData(Figure? Figure, string? Skin, IReadOnlyList<PoseClip> Clips);
