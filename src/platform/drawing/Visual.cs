namespace Driftward.Platform;

/// <summary>A component that is drawn. In a screen the tree gives the order; on the field the layer does, then the order.</summary>
public abstract class Visual : Component
{
    /// <summary>Multiplies the picture.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Covers the picture's shape with a flat colour, as strongly as its alpha says.</summary>
    public Color Flash { get; set; } = Color.Clear;

    public bool Greyscale { get; set; }

    /// <summary>Adds light to what is behind instead of covering it.</summary>
    public bool Additive { get; set; }

    public DrawLayer Layer { get; set; } = DrawLayer.Main;
    public int Order { get; set; }

    protected internal abstract void Draw(Painter painter);
}
