using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Extension methods that add quads to a list of UI triangles.</summary>
public static class UiTriangles
{
    /// <summary>Adds an upright rectangle as six vertices, clockwise from the lower left corner.</summary>
    public static void AddQuad(this List<UiVertex> triangles, Rect area, Rect uv, Color color, Texture? texture) =>
        triangles.AddQuad(
            [area.Position, new Vector2(area.X, area.Top), new Vector2(area.Right, area.Top), new Vector2(area.Right, area.Y)],
            [uv.Position, new Vector2(uv.X, uv.Top), new Vector2(uv.Right, uv.Top), new Vector2(uv.Right, uv.Y)],
            color,
            texture);

    /// <summary>Adds a quad with any four corners, given clockwise.</summary>
    public static void AddQuad(
        this List<UiVertex> triangles, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> uvs, Color color, Texture? texture)
    {
        ReadOnlySpan<int> order = [0, 1, 2, 2, 3, 0];
        foreach (var i in order)
            triangles.Add(new UiVertex { Position = new Vector3(corners[i], 0), Uv = uvs[i], Color = color, Texture = texture });
    }
}
