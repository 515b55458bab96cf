namespace Driftward.Content;

/// <summary>The managers that talk to the outside services.</summary>
public sealed record ServiceManagers(
    Attribution_Manager Attribution, InAppSystem_Manager Purchases, ADvertiseSystem_Manager Advertisements, LogSystem_Manager Events)
{
    /// <summary>Also builds their screens, which lie above all others, and offers the stand-ins theirs.</summary>
    public static ServiceManagers Build(Node parent)
    {
        var canvas = Canvas.Create(parent, "ServiceScreens", CanvasOrder.Services);
        var blocker = PurchaseBlocker.Build(canvas);
        Services.Presenter = new StandInScreens(canvas);

        var node = parent.AddChild("Services");
        return new(
            node.Add(new Attribution_Manager()),
            node.Add(new InAppSystem_Manager { loadingClass = blocker }),
            node.Add(new ADvertiseSystem_Manager()),
            node.Add(new LogSystem_Manager
            {
                AnalyticsManager = node.Add(new Analytics_Manager()),
                SocialManager = node.Add(new Social_Manager()),
            }));
    }
}
