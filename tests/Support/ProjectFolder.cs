using System;
using System.IO;

namespace Tests.Support;

/// <summary>Finds the files of the project from wherever the tests run.</summary>
public static class ProjectFolder
{
    public static string Top { get; } = Find(new DirectoryInfo(AppContext.BaseDirectory));

    /// <summary>The path of the built content pack.</summary>
    /// <exception cref="FileNotFoundException">The content has not been built.</exception>
    public static string ContentPack
    {
        get
        {
            var pack = Path.Combine(Top, "build/content/content.pack");
            return File.Exists(pack) ? pack : throw new FileNotFoundException("The content pack is missing. Build it with: ./tool content", pack);
        }
    }

    /// <summary>Returns the full path of a file or folder that is given relative to the top.</summary>
    public static string PathOf(string relativePath) => Path.Combine(Top, relativePath);

    private static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "Wrenfold.slnx")) ? folder.FullName : Find(folder.Parent!);
}
