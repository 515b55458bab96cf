namespace Driftward.Platform;

/// <summary>Something outside the program keeps it from starting. The message is one line, meant for the player.</summary>
public class StartupException(string message, Exception? inner = null) : Exception(message, inner);
