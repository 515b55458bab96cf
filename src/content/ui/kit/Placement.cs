namespace Driftward.Content;

/// <summary>Places a node or a widget in its parent, in canvas pixels. A margin is measured inwards from the edge that it names.</summary>
public static class Placement
{
    extension<T>(T item) where T : IHasNode
    {
        /// <summary>From the anchor, which is the parent's middle unless it was set; Y is up.</summary>
        public T At(float x, float y) => item.With(node => node.Offset = new Vector2(x, y));

        public T Sized(float width, float height) => item.With(node => node.Size = new Vector2(width, height));

        public T Scaled(float scale) => item.With(node => node.LocalScale = new Vector2(scale));

        public T Turned(float degrees) => item.With(node => node.LocalRotation = degrees);

        public T Named(string name) => item.With(node => node.Name = name);

        public T Hidden() => item.With(node => node.Shown = false);

        public T Top(float margin, float x = 0) => item.Pinned(.5f, 1).At(x, -margin);

        public T Bottom(float margin, float x = 0) => item.Pinned(.5f, 0).At(x, margin);

        public T Left(float margin, float y = 0) => item.Pinned(0, .5f).At(margin, y);

        public T Right(float margin, float y = 0) => item.Pinned(1, .5f).At(-margin, y);

        public T TopLeft(float left, float top) => item.Pinned(0, 1).At(left, -top);

        public T TopRight(float right, float top) => item.Pinned(1, 1).At(-right, -top);

        public T BottomLeft(float left, float bottom) => item.Pinned(0, 0).At(left, bottom);

        public T BottomRight(float right, float bottom) => item.Pinned(1, 0).At(-right, bottom);

        /// <summary>Ties a point of the item to the same point of its parent, as fractions from the bottom left.</summary>
        public T Pinned(float x, float y) => item.With(node =>
        {
            var size = node.Size;
            node.AnchorMin = node.AnchorMax = node.Pivot = new Vector2(x, y);
            node.SizeDelta = size;
        });

        /// <summary>Covers the parent, whatever size that comes to have.</summary>
        public T Stretched(float margin = 0) => item.Stretched(margin, margin, margin, margin);

        public T Stretched(float left, float top, float right, float bottom) => item.With(node =>
        {
            (node.AnchorMin, node.AnchorMax, node.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(.5f));
            (node.SizeDelta, node.Offset) = (-new Vector2(left + right, top + bottom), new Vector2(left - right, bottom - top) / 2);
        });

        /// <summary>As wide as the parent, less a margin at each side, along its top.</summary>
        public T TopBand(float height, float top = 0, float sides = 0) => item.Band(1, height, sides).At(0, -top);

        public T BottomBand(float height, float bottom = 0, float sides = 0) => item.Band(0, height, sides).At(0, bottom);

        private T Band(float edge, float height, float sides) => item.With(node =>
        {
            (node.AnchorMin, node.AnchorMax, node.Pivot) = (new Vector2(0, edge), new Vector2(1, edge), new Vector2(.5f, edge));
            node.SizeDelta = new Vector2(-2 * sides, height);
        });

        private T With(Action<Node> change)
        {
            change(item.Node);
            return item;
        }
    }
}
