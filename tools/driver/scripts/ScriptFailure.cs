namespace Driftward.Driver;

/// <summary>Why a script stopped early.</summary>
public sealed record ScriptFailure(string Message, bool IsHang);
