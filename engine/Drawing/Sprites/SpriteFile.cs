using System.Numerics;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads and writes sprites in pack format: a JSON object with the texture's path, the region, the pivot and the borders.</summary>
public static class SpriteFile
{
    /// <summary>Describes a sprite in pack format.</summary>
    /// <param name="texture">The path of the texture.</param>
    /// <param name="area">The region in pixels, from the texture's lower left corner; null for the whole texture.</param>
    /// <param name="pivot">The point at the object's position, from (0, 0) in the lower left corner to (1, 1).</param>
    /// <param name="border">The widths of the edges that keep their size when the sprite is stretched: left, bottom, right and top, in pixels.</param>
    /// <param name="pixelsPerUnit">The number of pixels per metre.</param>
    public static byte[] Write(string texture, Rect? area, Vector2 pivot, Vector4 border = default, float pixelsPerUnit = Sprite.DefaultPixelsPerUnit)
    {
        var source = new JObject
        {
            ["texture"] = texture,
            ["pivot"] = new JArray(pivot.X, pivot.Y),
            ["border"] = new JArray(border.X, border.Y, border.Z, border.W),
            ["pixelsPerUnit"] = pixelsPerUnit,
        };
        if (area is { } part)
            source["area"] = new JArray(part.X, part.Y, part.Width, part.Height);
        return Encoding.UTF8.GetBytes(source.ToString(Newtonsoft.Json.Formatting.None));
    }

    internal static Sprite Read(string path, byte[] bytes)
    {
        var source = SourceReader.Parse(bytes);
        var texture = ContentPack.LoadOrPlaceholder<Texture>((string?)source["texture"] ?? path);
        var area = source["area"] is { } part ? AuthoredValues.Numbers(part, 4) : [0, 0, texture.Width, texture.Height];
        var pivot = source["pivot"] is { } point ? AuthoredValues.Numbers(point, 2) : [0.5f, 0.5f];
        var border = source["border"] is { } sides ? AuthoredValues.Numbers(sides, 4) : [0, 0, 0, 0];
        return new Sprite(
            texture,
            new Rect(area[0], area[1], area[2], area[3]),
            new Vector2(pivot),
            (float?)source["pixelsPerUnit"] ?? Sprite.DefaultPixelsPerUnit,
            new Vector4(border),
            PackPath.NameOf(path));
    }
}
