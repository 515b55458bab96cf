using Brumwick.TileSystem;

namespace Brumwick.LayerSort;

/// <summary>Orders a tile grid's sprites: higher rows lie behind lower ones, and the layers of a row in a fixed order.</summary>
public abstract class LayerSorting_System<TLayer> : Component where TLayer : struct, Enum
{
    private readonly Dictionary<TLayer, int> layerGapDic = [];

    /// <summary>The span of orders that one row takes.</summary>
    public int LayerGap { get; private set; }

    public virtual void Init_Func() => Init_TileGap_Func(Init_LayerType_Func());

    /// <summary>From front to back.</summary>
    public abstract TLayer[] Init_LayerType_Func();

    public virtual int Init_TypeGap_Func() => 10;

    public void Init_TileGap_Func(TLayer[] layerTypes)
    {
        var gap = Init_TypeGap_Func();
        foreach (var (index, layerType) in layerTypes.Index())
            layerGapDic[layerType] = gap * index;
        LayerGap = gap * layerTypes.Length;
    }

    public void SetLayerSort_Func(Visual sprite, TLayer layerType, int row, int layerExtraID = 0) =>
        sprite.Order = -layerGapDic.GetValueOrDefault(layerType) - row * LayerGap - layerExtraID;

    public void SetLayerSort_Func(Visual sprite, TLayer layerType, TilePosData pos, int layerExtraID = 0) =>
        SetLayerSort_Func(sprite, layerType, pos.Y, layerExtraID);
}
