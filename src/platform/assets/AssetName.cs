using System.Text.RegularExpressions;

namespace Driftward.Platform;

/// <summary>Names files after enumeration values.</summary>
public static partial class AssetName
{
    /// <summary>PinkSlime is "pink-slime", Golem_Brown "golem-brown" and GoldBox2H "gold-box-2h".</summary>
    public static string Of(Enum value) => WordBreak().Replace(value.ToString(), "-").ToLowerInvariant();

    [GeneratedRegex("_|(?<=[a-z])(?=[A-Z0-9])")]
    private static partial Regex WordBreak();
}
