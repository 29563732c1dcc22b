using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Immediate-mode drawing into the current target, and the global shader values.</summary>
/// <remarks>In the hooks of a camera, <see cref="Target"/> is the camera's own target.</remarks>
public static class Gpu
{
    private static readonly Dictionary<string, Vector4> Values = [];
    private static readonly Dictionary<string, Matrix4x4> Matrices = [];
    private static readonly Dictionary<string, Texture?> Textures = [];
    private static readonly HashSet<string> Keywords = [];
    private static readonly Stack<(Matrix4x4 Model, Matrix4x4 Projection)> SavedMatrices = [];
    private static readonly DrawVertex[] Quad = new DrawVertex[6];
    private static Material? _blendMaterial;
    private static Material? _copyMaterial;

    /// <summary>The current render target; null is the window.</summary>
    public static RenderTexture? Target { get; set; }

    /// <summary>Transforms vertices before <see cref="Projection"/> is applied.</summary>
    public static Matrix4x4 ModelMatrix { get; set; } = Matrix4x4.Identity;

    /// <summary>Transforms positions into clip space. See <see cref="SetPixelMatrix"/>.</summary>
    public static Matrix4x4 Projection { get; set; } = Matrix4x4.Identity;

    /// <summary>Incremented whenever a global number or vector is set.</summary>
    internal static int GlobalsVersion { get; private set; }

    /// <summary>The cloud shadow texture, or null while clouds are disabled.</summary>
    internal static Texture? CloudTexture =>
        GetGlobalInt("_CloudsEnabled") == 1 && GetGlobalTexture("_CloudTex") is { IsDestroyed: false } clouds ? clouds : null;

    /// <summary>The material that blends a texture over the target.</summary>
    private static Material BlendMaterial => _blendMaterial ??= new Material(Shader.Find("AlphaBlend")!);

    /// <summary>The material that copies a texture.</summary>
    private static Material CopyMaterial => _copyMaterial ??= new Material(Shader.Find("BlitShader")!);

    private static PixelArea WholeTarget => Target == null
        ? new PixelArea(0, 0, Window.Width, Window.Height)
        : new PixelArea(0, 0, Target.Width, Target.Height);

    /// <summary>Draws shader variants invisibly behind the next loading screens, so that their first real use does not delay a frame.</summary>
    /// <param name="draws">The variants in the order in which they first appear.</param>
    public static void WarmUp(IEnumerable<WarmUpDraw> draws)
    {
        if (DrawingModule.HasGraphicsDevice)
            DrawingModule.Current.WarmUp.Add(draws);
    }

    /// <summary>Clears the whole target, including its depth buffer.</summary>
    public static void Clear(Color color)
    {
        var device = FlushAndGetDevice();
        device.SetTarget(Target, WholeTarget);
        device.Clear(color);
    }

    /// <summary>Sets an orthographic projection with these edges. If bottom is greater than top, y runs downwards.</summary>
    public static void SetPixelMatrix(float left, float right, float bottom, float top)
    {
        ModelMatrix = Matrix4x4.Identity;
        Projection = new Matrix4x4(
            2 / (right - left), 0, 0, 0,
            0, 2 / (top - bottom), 0, 0,
            0, 0, 0, 0,
            -(right + left) / (right - left), -(top + bottom) / (top - bottom), 0, 1);
    }

    /// <summary>Saves the model matrix and the projection.</summary>
    public static void PushMatrices() => SavedMatrices.Push((ModelMatrix, Projection));

    /// <summary>Restores the most recently saved matrices.</summary>
    public static void PopMatrices() => (ModelMatrix, Projection) = SavedMatrices.Pop();

    /// <summary>Draws a quad, whose corners are given in order around it.</summary>
    public static void DrawQuad(Material material, ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> uvs) => DrawQuad(material, corners, uvs, null);

    /// <summary>Draws a texture into a rectangle of the plane set by <see cref="SetPixelMatrix"/>, upright whichever way y runs.</summary>
    public static void DrawTexture(Rect area, Texture texture, Material? material = null)
    {
        var runsDown = Projection.M22 < 0;
        var (low, high) = runsDown ? (area.Top, area.Y) : (area.Y, area.Top);
        DrawQuad(
            material ?? BlendMaterial,
            [new(area.X, low, 0), new(area.X, high, 0), new(area.Right, high, 0), new(area.Right, low, 0)],
            [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
            texture);
    }

    /// <summary>Fills the target with the source, drawn with the material.</summary>
    public static void Copy(Texture source, RenderTexture? target, Material? material = null)
    {
        if (source is RenderTexture picture && (material == null || material.Shader.Kind.IsPlainCopy))
        {
            FlushAndGetDevice().Copy(picture, target);
            return;
        }

        var before = Save();
        Target = target;
        SetPixelMatrix(0, 1, 0, 1);
        material ??= CopyMaterial;
        DrawQuad(material, [new(0, 0, 0), new(0, 1, 0), new(1, 1, 0), new(1, 0, 0)], [new(0, 0), new(0, 1), new(1, 1), new(1, 0)], source);
        Restore(before);
    }

    /// <summary>Reads a part of the current target into a texture's pixels; <see cref="Texture.Apply()"/> shows them.</summary>
    /// <param name="into">The texture that receives the pixels.</param>
    /// <param name="area">The area to read, in pixels from the target's upper left corner, with y pointing down.</param>
    /// <param name="x">The column of the texture that receives the left edge of the area.</param>
    /// <param name="y">The row of the texture that receives the lower edge of the area.</param>
    public static void ReadPixels(Texture into, Rect area, int x = 0, int y = 0)
    {
        var target = WholeTarget;
        var requested = PixelArea.Of(new Rect(area.X, target.Height - area.Y - area.Height, area.Width, area.Height));
        var available = requested.Intersection(target);
        x += available.X - requested.X;
        y += available.Y - requested.Y;
        var width = Math.Min(available.Width, into.Width - x);
        var height = Math.Min(available.Height, into.Height - y);
        if (width <= 0 || height <= 0)
            return;
        var read = new uint[width * height];
        ReadStraightAlpha(Target, new PixelArea(available.X, available.Y, width, height), read);
        var pixels = into.PixelRows;
        for (var row = 0; row < height; row++)
            read.AsSpan(row * width, width).CopyTo(pixels[((y + row) * into.Width + x)..]);
    }

    public static int GetGlobalInt(string name) => (int)GetGlobalFloat(name);

    public static void SetGlobalInt(string name, int value) => SetGlobalFloat(name, value);

    public static float GetGlobalFloat(string name) => GetGlobalVector(name).X;

    public static void SetGlobalFloat(string name, float value) => SetGlobalVector(name, new Vector4(value));

    public static Vector4 GetGlobalVector(string name) => Values.GetValueOrDefault(name);

    public static void SetGlobalVector(string name, Vector4 value)
    {
        Values[name] = value;
        GlobalsVersion++;
    }

    public static Matrix4x4 GetGlobalMatrix(string name) => Matrices.GetValueOrDefault(name, Matrix4x4.Identity);

    public static void SetGlobalMatrix(string name, Matrix4x4 value) => Matrices[name] = value;

    public static Texture? GetGlobalTexture(string name) => Textures.GetValueOrDefault(name);

    public static void SetGlobalTexture(string name, Texture? value) => Textures[name] = value;

    public static bool HasKeyword(string keyword) => Keywords.Contains(keyword);

    public static void SetKeyword(string keyword, bool on)
    {
        if (on)
            Keywords.Add(keyword);
        else
            Keywords.Remove(keyword);
    }

    internal static bool TryGetGlobal(string name, out Vector4 value) => Values.TryGetValue(name, out value);

    /// <summary>Reads pixels and converts them to straight alpha.</summary>
    internal static void ReadStraightAlpha(RenderTexture? source, PixelArea area, Span<uint> into)
    {
        FlushAndGetDevice().ReadPixels(source, area, into);
        var hasAlpha = source is { Format: RenderTextureFormat.Argb32 };
        for (var i = 0; i < into.Length; i++)
            into[i] = hasAlpha ? ToStraightAlpha(into[i]) : into[i] | 0xFF000000;
    }

    internal static (RenderTexture? Target, Matrix4x4 Model, Matrix4x4 Projection) Save() => (Target, ModelMatrix, Projection);

    internal static void Restore((RenderTexture? Target, Matrix4x4 Model, Matrix4x4 Projection) saved) =>
        (Target, ModelMatrix, Projection) = saved;

    /// <summary>Sets the target and the matrices to those of a camera.</summary>
    internal static void Begin(Camera camera)
    {
        Target = camera.Target;
        ModelMatrix = Matrix4x4.Identity;
        Projection = camera.View * camera.Projection;
    }

    /// <summary>Draws the cameras that are still queued, and returns the graphics device.</summary>
    private static IGraphicsDevice FlushAndGetDevice()
    {
        DrawingModule.Current.FlushCameras();
        return DrawingModule.Current.Device;
    }

    private static uint ToStraightAlpha(uint pixel)
    {
        var alpha = pixel >> 24;
        if (alpha is 0 or 255)
            return alpha == 0 ? 0 : pixel;
        return alpha << 24 | Divide(pixel >> 16, alpha) << 16 | Divide(pixel >> 8, alpha) << 8 | Divide(pixel, alpha);
    }

    private static uint Divide(uint channel, uint alpha) => Math.Min(((channel & 255) * 255 + alpha / 2) / alpha, 255);

    private static void DrawQuad(Material material, ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> uvs, Texture? texture)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(corners.Length, 4);
        ArgumentOutOfRangeException.ThrowIfNotEqual(uvs.Length, 4);
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < order.Length; i++)
            Quad[i] = new DrawVertex { Position = corners[order[i]], Uv = uvs[order[i]], Color = uint.MaxValue };
        var device = FlushAndGetDevice();
        device.SetTarget(Target, WholeTarget);
        device.SetView(Atmosphere.ViewOf(ModelMatrix * Projection));
        device.SetVertices(Quad);
        var item = new DrawItem(material, new DrawOrder(0, material.Queue, 0))
        {
            Texture = texture,
            ToWorld = Matrix4x4.Identity,
            VertexCount = Quad.Length,
            IgnoresDepth = true,
        };
        device.Draw(item, material.Shader);
    }
}
