/*
 * Collects a frame's convex polygons as triangle corners on the processor side, then uploads and
 * draws them in order. Each Add splits its polygon into triangles and opens a new run only when
 * texture, clip or shader differs from the last run. Draw uploads the corners once and issues one
 * call per run. Clear must come before each new recording, as Draw leaves the corners and runs in
 * place.
 */
using System.Runtime.InteropServices;
using Raylib_cs;
using Color = Driftward.Platform.Color;

namespace Driftward.Desktop;

/// <summary>A frame's triangles in one vertex buffer, drawn in a call for each run that shares a texture, a clip and a shader.</summary>
internal sealed unsafe class TriangleBatch : IDisposable
{
    private const int FloatType = 0x1406, ByteType = 0x1401;

    /// <summary>From this area on, in canvas pixels, a plain polygon is worth a change to the shader that reads no texture.</summary>
    private const float LargeArea = 400 * 400;

    /// <summary>
    /// Positions arrive as 0 to 1 across the canvas and leave as -1 to 1. Colours are multiplied by
    /// their alpha here, as the blend mode in Draw expects. An additive shape gets alpha 0, so it
    /// covers nothing behind it: a tint alpha of 0.5 then adds half its colour.
    /// </summary>
    private const string VertexShader = """
        #version 330
        layout(location = 0) in vec4 place;
        layout(location = 1) in vec4 inTint;
        layout(location = 2) in vec4 inFlash;
        layout(location = 3) in vec4 inMode;
        out vec2 source;
        out vec4 tint, flash, mode;
        void main()
        {
            gl_Position = vec4(place.xy * 2.0 - 1.0, 0.0, 1.0);
            source = place.zw;
            tint = vec4(inTint.rgb, 1.0 - inMode.y) * inTint.a;
            flash = vec4(inFlash.rgb * inTint.a, inFlash.a);
            mode = inMode;
        }
        """;

    private const string FlatShader = """
        #version 330
        in vec4 tint;
        out vec4 color;
        void main() { color = tint; }
        """;

    // Nearly all pixels of pictures take this shader, which software rendering runs much faster than the styled one.
    private const string PlainShader = """
        #version 330
        uniform sampler2D texture0;
        in vec2 source;
        in vec4 tint;
        out vec4 color;
        void main() { color = texture(texture0, source) * tint; }
        """;

    /// <summary>
    /// Greyscale is applied before the flash, so a flash keeps its colour on a grey picture. The
    /// flash is multiplied by the texel's alpha to stay within the picture's outline.
    /// </summary>
    private const string StyledShader = """
        #version 330
        uniform sampler2D texture0;
        in vec2 source;
        in vec4 tint, flash, mode;
        out vec4 color;
        void main()
        {
            vec4 texel = texture(texture0, source);
            color = texel * tint;
            color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(.3, .59, .11))), mode.x);
            color.rgb = mix(color.rgb, flash.rgb * texel.a, flash.a);
        }
        """;

    private readonly Shader flat = Raylib.LoadShaderFromMemory(VertexShader, FlatShader);
    private readonly Shader plain = Raylib.LoadShaderFromMemory(VertexShader, PlainShader);
    private readonly Shader styled = Raylib.LoadShaderFromMemory(VertexShader, StyledShader);
    private readonly uint array = Rlgl.LoadVertexArray();
    private readonly List<Corner> corners = [];
    /// <summary>
    /// A run stores only its first corner; it ends where the next one begins, or at the end of the
    /// corners.
    /// </summary>
    private readonly List<(int First, uint Texture, Rect Clip, uint Shader)> runs = [];
    private uint buffer;
    /// <summary>
    /// Counted in corners, not bytes.
    /// </summary>
    private int capacity;

    public uint LastTexture => runs.Count > 0 ? runs[^1].Texture : 0;

    public void Clear()
    {
        corners.Clear();
        runs.Clear();
    }

    /// <summary>A convex polygon in canvas pixels, whose sources are points of the region's picture.</summary>
    public void Add(ReadOnlySpan<Vertex> polygon, Atlas.Region region, in Rect clip, in ISurface.Style style) =>
        Add(polygon, region, clip, style, plain);

    /// <summary>A convex polygon without a picture.</summary>
    public void AddPlain(ReadOnlySpan<Vertex> polygon, Atlas.Region white, in Rect clip, in ISurface.Style style)
    {
        // Corners 0 and 2 are taken as opposite ones, so at least three are needed. A rectangle of
        // 800 by 200 gives 160000, which just reaches LargeArea and takes the flat shader, unless
        // its style calls for the styled one.
        var diagonal = Vector2.Abs(polygon[2].Position - polygon[0].Position);
        Add(polygon, white, clip, style, diagonal.X * diagonal.Y >= LargeArea ? flat : plain);
    }

    /// <summary>An unseen speck in each shader. Drivers compile a shader when it first draws, which should not be in mid-fight.</summary>
    public void AddWarmUp(Atlas.Region white)
    {
        ReadOnlySpan<Vertex> speck = [default, new(new Vector2(8, 0), default, default), new(new Vector2(0, 8), default, default)];
        // The default style has neither greyscale nor flash, so Add uses exactly the shader passed
        // in, even the styled one.
        foreach (var shader in (ReadOnlySpan<Shader>)[flat, plain, styled]) Add(speck, white, Canvas.Bounds, default, shader);
    }

    /// <param name="viewport">Where the canvas lies in the window, in pixels from the bottom left.</param>
    public void Draw(Rect viewport)
    {
        Rlgl.Viewport((int)viewport.X, (int)viewport.Y, (int)viewport.Width, (int)viewport.Height);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        Rlgl.EnableVertexArray(array);
        // The vertex array must be bound by now, since Upload may set attributes, which are
        // recorded in the bound array.
        Upload();
        var scale = viewport.Size / Canvas.Size;
        for (int i = 0; i < runs.Count; i++)
        {
            var (first, texture, clip, shader) = runs[i];
            // Both edges are rounded, not the size, so clips that share an edge meet on the same
            // pixel. At scale 1.25 with the viewport at 0, a clip from 3 to 5 spans 3.75 to 6.25
            // and becomes 4 to 6; a neighbour starting at 5 also starts at 6.
            Vector2 min = Vector2.Round(viewport.Min + clip.Min * scale), size = Vector2.Round(viewport.Min + clip.Max * scale) - min;
            Rlgl.Scissor((int)min.X, (int)min.Y, (int)size.X, (int)size.Y);
            Rlgl.EnableShader(shader);
            Rlgl.EnableTexture(texture);
            Rlgl.DrawVertexArray(first, (i + 1 < runs.Count ? runs[i + 1].First : corners.Count) - first);
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexBuffer(buffer);
        Rlgl.UnloadVertexArray(array);
        Raylib.UnloadShader(flat);
        Raylib.UnloadShader(plain);
        Raylib.UnloadShader(styled);
    }

    /// <summary>
    /// Red goes in the lowest byte, so on a little-endian machine the bytes lie in memory as R, G,
    /// B, A, the order in which the shader reads them.
    /// </summary>
    private static uint Pack(Color color) =>
        (uint)(Color.ToByte(color.R) | Color.ToByte(color.G) << 8 | Color.ToByte(color.B) << 16 | Color.ToByte(color.A) << 24);

    private void Add(ReadOnlySpan<Vertex> polygon, Atlas.Region region, in Rect clip, in ISurface.Style style, in Shader unstyled)
    {
        bool isStyled = style.Greyscale || style.Flash.A > 0;
        uint shader = isStyled ? styled.Id : unstyled.Id;
        // Only the last run can be extended. Joining an earlier one would change the drawing
        // order, and with it what overlaps what.
        if (runs is not [.., var last] || (last.Texture, last.Clip, last.Shader) != (region.Texture, clip, shader))
            runs.Add((corners.Count, region.Texture, clip, shader));

        // A byte of 0xFF reaches the shader as 1.0: greyscale in the first byte, additive in the
        // second. Additive alone does not need the styled shader, because the vertex shader
        // handles it.
        uint flash = isStyled ? Pack(style.Flash) : 0, mode = (style.Greyscale ? 0xFFu : 0) | (style.Additive ? 0xFF00u : 0);
        Span<Corner> ready = stackalloc Corner[polygon.Length];
        for (int i = 0; i < polygon.Length; i++)
            ready[i] = new Corner(polygon[i].Position / Canvas.Size, region.At(polygon[i].Source), Pack(polygon[i].Color), flash, mode);
        // A fan around corner 0: four corners give (0, 1, 2) and (0, 2, 3), so six entries. This
        // is right only for convex polygons.
        for (int i = 2; i < ready.Length; i++) corners.AddRange(ready[0], ready[i - 1], ready[i]);
    }

    private void Upload()
    {
        // The buffer only grows, and to twice the need, so 600 corners make room for 1200. The
        // attributes are set again each time because they refer to the buffer that was bound when
        // they were set.
        if (corners.Count > capacity)
        {
            Rlgl.UnloadVertexBuffer(buffer);
            capacity = 2 * corners.Count;
            buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(Corner), true);
            for (uint attribute = 0; attribute < 4; attribute++)
            {
                bool isPlace = attribute == 0;
                // The two vectors fill bytes 0 to 15 as one attribute of four floats; the packed
                // values follow at 16, 20 and 24.
                int offset = isPlace ? 0 : 12 + 4 * (int)attribute;
                Rlgl.SetVertexAttribute(attribute, 4, isPlace ? FloatType : ByteType, !isPlace, sizeof(Corner), offset);
                Rlgl.EnableVertexAttribute(attribute);
            }
        }
        // With no corners the pointer is null and nothing is uploaded.
        fixed (Corner* data = CollectionsMarshal.AsSpan(corners))
            if (data is not null) Rlgl.UpdateVertexBuffer(buffer, data, corners.Count * sizeof(Corner), 0);
    }

    /// <summary>
    /// The field order and sizes must match the offsets in Upload and the inputs of the vertex
    /// shader.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Corner(Vector2 Position, Vector2 Source, uint Tint, uint Flash, uint Mode);
}
