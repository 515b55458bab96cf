namespace Driftward.Game;

// One-call changes to nodes, pictures, labels and clip players.
public static partial class Brumwick_Library
{
    public static void SetPosX_Func(this Node node, float value, Space space)
    {
        if (space == Space.Self)
            node.LocalPosition = node.LocalPosition with { X = value };
        else
            node.Position = node.Position with { X = value };
    }

    public static void SetPosY_Func(this Node node, float value, Space space = Space.World)
    {
        if (space == Space.Self)
            node.LocalPosition = node.LocalPosition with { Y = value };
        else
            node.Position = node.Position with { Y = value };
    }

    public static void SetRotZ_Func(this Node node, float value, Space space = Space.World)
    {
        if (space == Space.Self)
            node.LocalRotation = value;
        else
            node.Rotation = value;
    }

    /// <summary>The scene is flat, so depth is the drawing order: the deeper, the further back.</summary>
    public static void SetPosZ_Func(this Visual visual, float value) => visual.Order = -(int)value;

    public static void SetScale_Func(this Node node, float value) => node.LocalScale = new Vector2(value);

    public static void SetScaleUp_Func(this Node node, float value) => node.LocalScale = node.LocalScale with { Y = value };

    public static void SetFade_Func(this Visual visual, float alpha) => visual.Color = visual.Color.WithAlpha(alpha);

    public static void SetColorOnBaseAlpha_Func(this Visual visual, Color color) => visual.Color = color.WithAlpha(visual.Color.A);

    public static Color GetNaturalAlphaColor_Func(this Color color, float alpha) => color.WithAlpha(alpha);

    public static void SetNativeSize_Func(this Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.SetNativeSize();
    }

    public static void FillAmount_Func(this Image image, float value, float maximum) =>
        image.Fill = value > 0 && maximum > 0 ? value / maximum : 0;

    public static void SetText_Func(this Label label, int value, bool isContainComma = true) =>
        label.Text = isContainComma ? value.ToString_Func() : value.ToString(Locale.Numbers);

    /// <param name="digitNum">How many decimals; -1 for as many as the value needs.</param>
    public static void SetText_Func(this Label label, float value, int digitNum = -1) =>
        label.Text = digitNum == -1 ? value.ToString(Locale.Numbers) : value.ToString_Func(digitNum);

    /// <summary>Makes a scrolling list's content as tall as its rows. The content is expected to stretch across its view.</summary>
    public static void SetScrollRtrfHeightDynamic_Func(
        this Node content, int elemNum, float scrollWidthSize, float elemTotalWidth, float elemTotalHeight,
        out int rowNum, float moreSpaceY = 0)
    {
        var columns = Math.Max(1, (int)(scrollWidthSize / elemTotalWidth));
        rowNum = (elemNum + columns - 1) / columns;
        content.SizeDelta = new Vector2(0, rowNum * elemTotalHeight + moreSpaceY);
    }

    /// <summary>Counts the columns as the grid itself lays them out.</summary>
    public static void SetScrollRtrfHeightDynamic_Func(
        this Node content, int elemNum, GridLayout grid, out int rowNum, float moreSpaceY = 0)
    {
        var rowHeight = grid.CellSize.Y + grid.Spacing.Y;
        content.SetScrollRtrfHeightDynamic_Func(elemNum, grid.ColumnCount, elemTotalWidth: 1, rowHeight, out rowNum, moreSpaceY);
    }

    public static void SetScrollRtrfHeightDynamic_Func(this Node content, int elemNum, GridLayout grid, float moreSpaceY = 0) =>
        content.SetScrollRtrfHeightDynamic_Func(elemNum, grid, out _, moreSpaceY);

    /// <param name="isRewind">Plays from the end backwards.</param>
    /// <param name="isImmediatly">Holds the frame on which the clip would end, without its events.</param>
    public static void Play_Func(
        this ClipPlayer? player, string clipName, bool isRewind = false, bool isImmediatly = false, float speed = 1)
    {
        if (player?.Find(clipName) is not { } clip)
            return;

        if (isImmediatly)
            player.Play(clip, speed: 0, from: isRewind ? 0 : clip.Duration);
        else
            player.Play(clip, isRewind ? -speed : speed, from: isRewind ? clip.Duration : 0);
    }

    public static void Play_Func(this ClipPlayer? player, Clip? clip, bool isRewind = false, bool isImmediatly = false, float speed = 1)
    {
        if (clip is not null)
            player.Play_Func(clip.Name, isRewind, isImmediatly, speed);
    }

    public static void Play_Func(this ClipPlayer? player, bool isRewind = false, bool isImmediatly = false, float speed = 1) =>
        player.Play_Func(player?.DefaultClip, isRewind, isImmediatly, speed);

    /// <summary>Holds the first frame of the default clip.</summary>
    public static void Rewind(this ClipPlayer player) => player.Play_Func(isRewind: true, isImmediatly: true);
}
