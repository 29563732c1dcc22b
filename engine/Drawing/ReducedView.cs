using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Chooses the views of the world that can be drawn at a reduced resolution, and converts areas to it.</summary>
internal static class ReducedView
{
    /// <summary>The width and height of the smaller picture, compared with those of the view. It has half as many pixels.</summary>
    public const float Scale = 0.7f;

    /// <summary>Whether a pass shows the world in the window, and nothing in it refers to pixels of the target.</summary>
    public static bool IsPossible(CameraPass pass)
    {
        var isInWindow = pass.Target is null or { MayAliasWindow: true };
        if (!isInWindow || pass.Clear != CameraClear.Sky || pass.Replacement != null)
            return false;
        for (var i = 0; i < pass.List.Count; i++)
        {
            ref readonly var item = ref pass.List.Item(i);
            if (item.Clip.Area != default || !item.OpaqueArea.IsEmpty)
                return false;
        }

        return true;
    }

    /// <summary>Returns a temporary target for the smaller picture.</summary>
    public static RenderTexture GetTarget(PixelArea view)
    {
        // This format is that of the window. For any other, a software renderer would have to compile all shaders again.
        const RenderTextureFormat Format = RenderTextureFormat.Rgb24;
        return RenderTexture.GetTemporary((int)(view.Width * Scale), (int)(view.Height * Scale), 24, Format, "Reduced view");
    }

    /// <summary>Converts a covered area of a view to the smaller picture, less a margin, because enlarging it blends neighbouring pixels.</summary>
    public static PixelArea CoveredArea(PixelArea covered, PixelArea view)
    {
        const int Margin = 1;
        var area = covered.Intersection(view);
        var x = (int)MathF.Ceiling((area.X - view.X) * Scale) + Margin;
        var y = (int)MathF.Ceiling((area.Y - view.Y) * Scale) + Margin;
        var right = (int)((area.Right - view.X) * Scale) - Margin;
        var top = (int)((area.Top - view.Y) * Scale) - Margin;
        return new PixelArea(x, y, right - x, top - y);
    }

    /// <summary>Whether an item is a text or another element of the UI, such as a name above a character. These keep the full resolution.</summary>
    public static bool IsLabel(in DrawItem item) => item.Mesh == null && item.Material.Shader.Kind.IsInterface;

    /// <summary>Returns the pixels of the target that the labels of a pass can cover.</summary>
    public static PixelArea AreaOfLabels(CameraPass pass)
    {
        var min = Vector2.One;
        var max = -Vector2.One;
        var vertices = pass.List.Vertices;
        for (var i = 0; i < pass.List.Count; i++)
        {
            ref readonly var item = ref pass.List.Item(i);
            if (!IsLabel(item))
                continue;
            foreach (ref readonly var vertex in vertices.Slice(item.FirstVertex, item.VertexCount))
            {
                var clip = Vector4.Transform(vertex.Position, pass.View.ToClip);
                // A label that reaches behind the camera can be anywhere.
                if (clip.W <= 0)
                    return pass.Area;
                var position = clip.AsVector2() / clip.W;
                min = Vector2.Min(min, position);
                max = Vector2.Max(max, position);
            }
        }

        if (min.X >= max.X)
            return default;
        var origin = new Vector2(pass.Area.X, pass.Area.Y);
        var halfSize = new Vector2(pass.Area.Width, pass.Area.Height) / 2;
        // There is a pixel more on each side, for rounding.
        var from = origin + (Vector2.Max(min, -Vector2.One) + Vector2.One) * halfSize - Vector2.One;
        var to = origin + (Vector2.Min(max, Vector2.One) + Vector2.One) * halfSize + Vector2.One;
        return PixelArea.Of(Rect.FromCorners(from, to)).Intersection(pass.Area);
    }
}
