using System.IO;
using GameEngine;

namespace Tests.Support;

/// <summary>Makes the project's fonts available to tests that run without the content pack.</summary>
internal static class ProjectFonts
{
    public static void Load()
    {
        foreach (var file in Directory.GetFiles(ProjectFolder.PathOf("content/fonts")))
        {
            foreach (var (path, type, bytes) in FontFolder.AssetsOf(file, File.ReadAllBytes(file)))
            {
                if (type == nameof(Font))
                    ContentPack.Put<Font>(path, bytes);
                else
                    ContentPack.Put<FontFile>(path, bytes);
            }
        }
    }
}
