/*
 * Builds the main scene as an iterator that GameContent registers under the main scene's name.
 * Nothing runs until the sequence is advanced, and each advance builds up to the next yield, with
 * the locals keeping the finished parts in between. Only the last stretch joins them, by handing
 * every part to one GameSystem_Manager, so a new screen must be built before that point and
 * assigned there.
 */
namespace Driftward.Content;

/// <summary>The scene that the game is played in: the field and every screen. It is built a piece a step behind the title.</summary>
public static class MainScene
{
    public static IEnumerable<float> Build(Node root)
    {
        var camera = FieldScene.BuildCamera(root);
        var field = FieldScene.BuildRouter(root);
        var orders = FieldScene.BuildOrders(root);
        yield return .15f;

        var marks = Canvas.Create(root, "FieldMarks", CanvasOrder.FieldMarks);
        var healthBars = marks.AddChild("HealthBars").Add(new UI_FieldCharHpBar_Manager());
        var statusIcons = marks.AddChild("StatusIcons").Add(new UI_Abnormal_Manager());
        var emotions = FieldMarks.Emotions(marks);
        var combatNumbers = marks.AddChild("CombatNumbers").Add(new UI_DamagePrint_Manager());
        var battle = BattleHud.Build(Canvas.Create(root, "Battle", CanvasOrder.Battle));
        yield return .3f;

        // The stage map and the lobby screens share this one canvas, with the map built first.
        var lobbyCanvas = Canvas.Create(root, "Lobby", CanvasOrder.Lobby);
        var stageMap = StageMapScreen.Build(lobbyCanvas);
        var lobby = LobbyScreens.Build(lobbyCanvas);
        yield return .7f;

        var popUps = GlobalPopUps.Build(Canvas.Create(root, "PopUps", CanvasOrder.PopUps));
        var flyingIcons = FlyingIcons.Build(Canvas.Create(root, "FlyingIcons", CanvasOrder.FlyingIcons));
        var toasts = Toasts.Build(Canvas.Create(root, "Toasts", CanvasOrder.Toasts));
        yield return .9f;

        // Depth comes from CanvasOrder and not from the order of building: the tutorial is built
        // after the toasts, yet lies behind them, at 60 against 70.
        var tutorial = TutorialOverlay.Build(Canvas.Create(root, "TutorialLayer", CanvasOrder.Tutorial));

        var hub = root.AddChild("GameSystem");
        // Runs on the fifth advance, after the four yields, so the sequence has to be drained for
        // the game to get its manager. The two systems created inside the initializer join the hub
        // before the manager does.
        hub.Add(new GameSystem_Manager
        {
            fieldSystem_Manager = field,
            userControl_Manager = orders,
            cameraSystem_Manager = camera,
            onceSystem_Manager = hub.Add(new OnceSystem_Manager()),
            gachaSystem_Manager = hub.Add(new GachaSystem_Manager()),
            uI_DamagePrint_Manager = combatNumbers,
            uI_Curve_Manager = flyingIcons,
            uI_CharEmotion_Manager = emotions,
            uI_FieldCharHpBar_Manager = healthBars,
            uI_Stage_Manager = battle,
            uI_Lobby_Manager = lobby,
            uI_Alert_Manager = toasts,
            uI_StageMap_Manager = stageMap,
            uI_Abnormal_Manager = statusIcons,
            uI_TutorialSystem_Manager = tutorial,
            uI_PopUp_Manager = popUps,
        });
    }
}
