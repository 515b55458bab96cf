namespace Driftward.Content;

/// <summary>The way into the game.</summary>
public static class GameContent
{
    /// <summary>Boots the game over the coming steps. The host has set up preferences, services, the typeface and sound output.</summary>
    public static void Start()
    {
        Engine.IsStarting = true;
        Scenes.Register(UI_Title_Manager.TitleSceneName, TitleScene.Build);
        Scenes.Register(UI_Title_Manager.MainSceneName, MainScene.Build);
        Scenes.Load(UI_Title_Manager.TitleSceneName);
    }
}
