namespace Driftward.Content;

/// <summary>How a figure is built and gets about.</summary>
public enum BodyPlan { Biped, Blob, Quadruped, Flier, Crawler, Rooted }
