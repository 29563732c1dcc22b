using System.Numerics;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>The pack format of sprites: the texture's path, the region, the pivot and the borders.</summary>
public static class SpriteFile
{
    /// <param name="texture">The path of the texture.</param>
    /// <param name="area">The part that is shown, in pixels from the lower left; null: all of it.</param>
    /// <param name="pivot">The point at the object's place, from (0, 0) lower left to (1, 1).</param>
    /// <param name="border">Left, bottom, right, top, in pixels.</param>
    /// <param name="pixelsPerUnit">Pixels to a metre.</param>
    public static byte[] Write(string texture, Rect? area, Vector2 pivot, Vector4 border = default, float pixelsPerUnit = 100)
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
        var source = JObject.Parse(Encoding.UTF8.GetString(bytes));
        var texture = ContentPack.LoadOrPlaceholder<Texture>((string?)source["texture"] ?? path);
        var area = source["area"] is { } part ? AuthoredValues.Numbers(part, 4) : [0, 0, texture.Width, texture.Height];
        var pivot = source["pivot"] is { } point ? AuthoredValues.Numbers(point, 2) : [0.5f, 0.5f];
        var border = source["border"] is { } sides ? AuthoredValues.Numbers(sides, 4) : [0, 0, 0, 0];
        return new Sprite(
            texture,
            new Rect(area[0], area[1], area[2], area[3]),
            new Vector2(pivot),
            (float?)source["pixelsPerUnit"] ?? 100,
            new Vector4(border),
            PackPath.NameOf(path));
    }
}
