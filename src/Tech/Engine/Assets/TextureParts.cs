using System.Collections.Generic;
using Tech.Engine;

namespace Client;

/// <summary>The pictures that lie together in larger textures, by asset key.</summary>
public static class TextureParts
{
    public static Dictionary<object, TexturePart> Parts { get; } = [];
}
