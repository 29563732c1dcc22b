using System.Collections.Generic;
using Tech.Engine;

namespace Client;

/// <summary>The regions of all texture atlases, by asset key.</summary>
public static class TextureParts
{
    public static Dictionary<object, TexturePart> Parts { get; } = [];
}
