/*
 * Writes a sprite's triangles into a draw list. Add lets the shared Slices object divide the
 * sprite into columns and rows, and emits one quad for each pair of them, with positions from the
 * pieces' distances and texture coordinates from their pixels. Each Divide replaces the lists of
 * the one before, so calls must not overlap on different threads.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Generates the quads of simple, sliced and tiled sprites.</summary>
internal static class SpriteGeometry
{
    private static readonly SpriteSlices Slices = new();

    /// <summary>Adds a sprite in its original size.</summary>
    public static void Add(DrawList list, Sprite sprite, in Matrix4x4 toWorld, Material material, DrawOrder order) =>
        Add(list, sprite, SpriteMode.Simple, sprite.Size, toWorld, material, Color.White, order);

    /// <summary>Adds a sprite in a given size.</summary>
    public static void Add(
        DrawList list, Sprite sprite, SpriteMode mode, Vector2 size, in Matrix4x4 toWorld, Material material, Color color, DrawOrder order)
    {
        var texture = sprite.Texture;
        var border = mode == SpriteMode.Simple ? Vector4.Zero : sprite.Border;
        // Must precede AddTriangles, whose vertex count comes from these lists: three columns and
        // three rows make 9 quads and 54 vertices.
        Slices.Divide(sprite.Area, border, size, sprite.PixelsPerUnit, repeats: mode == SpriteMode.Tiled);

        var vertices = list.AddTriangles(Slices.Columns.Count * Slices.Rows.Count * 6, material, texture, order);
        // Scales with the drawn size, so that the pivot stays at the same fraction of a stretched
        // sprite.
        var pivot = sprite.Pivot * size;
        var packed = color.Packed;
        // Turns pixel positions into texture coordinates: pixel 32 of a texture 128 wide becomes
        // 0.25.
        var pixel = new Vector2(1f / texture.Width, 1f / texture.Height);
        var next = 0;
        foreach (var row in Slices.Rows)
        {
            foreach (var column in Slices.Columns)
            {
                var low = new Vector2(column.From, row.From) - pivot;
                var high = new Vector2(column.To, row.To) - pivot;
                var lowUv = new Vector2(column.PixelFrom, row.PixelFrom) * pixel;
                var highUv = new Vector2(column.PixelTo, row.PixelTo) * pixel;
                WriteQuad(vertices.Slice(next, 6), low, high, lowUv, highUv, toWorld, packed);
                next += 6;
            }
        }
    }

    private static void WriteQuad(Span<DrawVertex> vertices, Vector2 low, Vector2 high, Vector2 lowUv, Vector2 highUv, in Matrix4x4 toWorld, uint color)
    {
        vertices[0] = Vertex(low.X, low.Y, lowUv.X, lowUv.Y, toWorld, color);
        vertices[1] = Vertex(low.X, high.Y, lowUv.X, highUv.Y, toWorld, color);
        vertices[2] = Vertex(high.X, high.Y, highUv.X, highUv.Y, toWorld, color);
        // Reuses the diagonal's corners, so each quad transforms four points for its six vertices.
        vertices[3] = vertices[0];
        vertices[4] = vertices[2];
        vertices[5] = Vertex(high.X, low.Y, highUv.X, lowUv.Y, toWorld, color);
    }

    private static DrawVertex Vertex(float x, float y, float u, float v, in Matrix4x4 toWorld, uint color) => new()
    {
        Position = Vector3.Transform(new Vector3(x, y, 0), toWorld),
        Uv = new Vector2(u, v),
        Color = color,
    };
}
