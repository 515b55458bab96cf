using Driftward.Content;

namespace Driftward.Dev;

/// <summary>Every button of both scenes, and of whatever comes out of a pool, does something.</summary>
public sealed class ButtonRules : ContentRules
{
    /// <summary>These insist on an answer, so a tap beside them does nothing.</summary>
    private static readonly string[] Questions = ["StoreDialog", "SaveDamaged", "Privacy", "Tracking", "TimeServerFail"];

    public override bool NeedsGame => true;

    public override void Check()
    {
        // The title has gone by now, and is built once more beside the game.
        var title = new Node("Title");
        foreach (float _ in TitleScene.Build(title)) { }

        foreach (var root in Scenes.Roots.Append(title))
            CheckBelow(root);
        foreach (var entry in PoolCatalogue.Entries)
            CheckBelow(entry.poolingObj!());
    }

    private void CheckBelow(Node root)
    {
        foreach (var node in root.GetAllBelow<Button>().Where(button => !button.HasHandler).Select(button => button.Node))
        {
            bool isDeaf = node.Name == "Outside" && Questions.Contains(node.Parent?.Name);
            Require(isDeaf, "src/content/ui", node.Path, "does nothing when tapped");
        }
    }
}
