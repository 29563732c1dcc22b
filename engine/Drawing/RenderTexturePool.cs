using System.Collections.Generic;

namespace GameEngine;

/// <summary>Keeps temporary render textures for reuse.</summary>
internal static class RenderTexturePool
{
    /// <summary>The number of frames after which an unused texture is destroyed.</summary>
    private const int MaxUnusedFrames = 60;

    private static readonly List<(RenderTexture Texture, long Since)> Free = [];
    private static readonly HashSet<RenderTexture> Taken = [];

    public static RenderTexture Take(in RenderTextureDescriptor descriptor, string name)
    {
        var index = Free.Count - 1;
        // A texture that is returned twice is destroyed, but remains in the list.
        while (index >= 0 && (!Free[index].Texture.Exists() || Free[index].Texture.Descriptor != descriptor))
            index--;
        var found = index < 0 ? new RenderTexture(descriptor) : Free[index].Texture;
        if (index >= 0)
            Free.RemoveAt(index);
        found.Name = name;
        Taken.Add(found);
        return found;
    }

    public static void Return(RenderTexture texture)
    {
        if (Taken.Remove(texture) && texture.Exists())
            Free.Add((texture, Clock.FrameNumber));
        else
            texture.Destroy();
    }

    /// <summary>Destroys the textures that have been unused for too long. Called once per frame.</summary>
    public static void DestroyUnused() => Free.RemoveAll(static free =>
    {
        if (Clock.FrameNumber - free.Since <= MaxUnusedFrames)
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
