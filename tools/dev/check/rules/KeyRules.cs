/*
 * Pools the keys of all schemas before grouping them, so a key must be unique across tables; a
 * repeat is reported against the last holder and names the first.
 */
namespace Driftward.Dev;

/// <summary>No two rows share a key.</summary>
public sealed class KeyRules : ContentRules
{
    public override void Check()
    {
        var uses = GameData.Schemas.SelectMany(schema => GameData.Keys(schema).Select(key => (Key: key, Schema: schema)));
        foreach (var use in uses.GroupBy(use => use.Key, use => use.Schema).Where(use => use.Count() > 1))
            Require(false, FileOf(use.Last()), use.Key, $"the key is taken already in {FileOf(use.First())}");
    }
}
