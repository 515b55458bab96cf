/*
 * Scrolls and recolours the lobby's sea. Init_Func must come first, since it stores the base size
 * that every scroll step builds on. While subscribed to Field_Lobby_Manager the sea takes its
 * scroll steps through Floating_Func, and BlendingSea_Cor fades both colours from whatever they
 * are when it starts.
 */
namespace Driftward.Game;

/// <summary>The sea under the ship. Its tiled surface scrolls by growing, and jumps back when it has tripled.</summary>
public sealed class Lobby_Sea_Script : Component, Field_Lobby_Manager.IFloater
{
    public required Visual seaSRder;
    public required TiledView surfaceSRer;

    private Vector2 baseSize;
    private float offsetSpeed, maxSizeY;

    public void Init_Func()
    {
        offsetSpeed = DataBase_Manager.Instance.lobby.islandSpeedOffset;
        baseSize = surfaceSRer.Size;
        maxSizeY = 3 * baseSize.Y;
    }

    public void Activate_Func() => Field_Lobby_Manager.Instance.Subscribe_Floater_Func(this);

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) Field_Lobby_Manager.Instance.Unsubscrbie_Floater_Func(this);
    }

    public void SetColor_Func(Color seaColor, Color surfaceColor) => (seaSRder.Color, surfaceSRer.Color) = (seaColor, surfaceColor);

    public IEnumerator BlendingSea_Cor(Color seaColor, Color surfaceColor)
    {
        var (oldSea, oldSurface, time) = (seaSRder.Color, surfaceSRer.Color, DataBase_Manager.Instance.lobby.blendingTime);
        yield return Coroutine_C.GetWaitForSeconds_Cor(
            elapsed => SetColor_Func(Color.Lerp(oldSea, seaColor, elapsed / time), Color.Lerp(oldSurface, surfaceColor, elapsed / time)),
            time);
        // Sets the exact end colours, whatever elapsed value the last blending step had.
        SetColor_Func(seaColor, surfaceColor);
    }

    public void Floating_Func(float floatValue)
    {
        float height = surfaceSRer.Size.Y + floatValue * offsetSpeed;
        // The overshoot is kept, so the scroll doesn't stutter: with a base height of 10 the limit
        // is 30, and 30.5 becomes 10.5.
        surfaceSRer.Size = baseSize with { Y = height > maxSizeY ? baseSize.Y + height - maxSizeY : height };
    }
}
