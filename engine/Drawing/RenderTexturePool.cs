using System.Collections.Generic;

namespace GameEngine;

/// <summary>Keeps temporary render textures for the next one who asks for the same size.</summary>
internal static class RenderTexturePool
{
    /// <summary>Frames for which a texture waits: one of a size that nobody uses any more would stay for ever.</summary>
    private const int Patience = 60;

    private static readonly List<(RenderTexture Texture, long Since)> Free = [];
    private static readonly HashSet<RenderTexture> Taken = [];

    public static RenderTexture Take(int width, int height, int depthBits, RenderTextureFormat format, string name)
    {
        var place = Free.FindLastIndex(free => free.Texture.Width == width && free.Texture.Height == height
            && free.Texture.DepthBits == depthBits && free.Texture.Format == format);
        var found = place < 0 ? new RenderTexture(width, height, depthBits, format) : Free[place].Texture;
        if (place >= 0)
            Free.RemoveAt(place);
        found.Name = name;
        Taken.Add(found);
        return found;
    }

    public static void GiveBack(RenderTexture texture)
    {
        if (Taken.Remove(texture) && texture.Exists())
            Free.Add((texture, Clock.FrameNumber));
        else
            texture.Destroy();
    }

    /// <summary>Frees what has waited too long, once a frame.</summary>
    public static void Tidy() => Free.RemoveAll(static free =>
    {
        if (Clock.FrameNumber - free.Since <= Patience)
            return false;
        free.Texture.Destroy();
        return true;
    });

    public static void Clear()
    {
        foreach (var (texture, _) in Free)
            texture.Destroy();
        Free.Clear();
        Taken.Clear();
    }
}
