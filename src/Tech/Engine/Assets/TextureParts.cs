using System.Collections.Generic;
using Tech.Engine;

namespace Client;

/// <summary>The regions of texture atlases, by asset key. Empty at present, because the content has no atlases.</summary>
public static class TextureParts
{
    public static Dictionary<object, TexturePart> Parts { get; } = [];
}
