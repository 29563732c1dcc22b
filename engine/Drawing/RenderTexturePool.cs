using System.Collections.Generic;

namespace GameEngine;

/// <summary>Keeps temporary render textures for the next one who asks for the same size.</summary>
internal static class RenderTexturePool
{
    private static readonly List<RenderTexture> Free = [];
    private static readonly HashSet<RenderTexture> Taken = [];

    public static RenderTexture Take(int width, int height, int depthBits, RenderTextureFormat format, string name)
    {
        var found = Free.FindLast(texture => texture.Width == width && texture.Height == height
            && texture.DepthBits == depthBits && texture.Format == format);
        if (found == null)
            found = new RenderTexture(width, height, depthBits, format);
        else
            Free.Remove(found);
        found.Name = name;
        Taken.Add(found);
        return found;
    }

    public static void GiveBack(RenderTexture texture)
    {
        if (Taken.Remove(texture) && texture.Exists())
            Free.Add(texture);
        else
            texture.Destroy();
    }

    public static void Clear()
    {
        foreach (var texture in Free)
            texture.Destroy();
        Free.Clear();
        Taken.Clear();
    }
}
