using System;
using System.IO;

namespace Tests.Support;

/// <summary>Finds the files of the project from wherever the tests run.</summary>
public static class ProjectFolder
{
    public static string Top { get; } = Find(new DirectoryInfo(AppContext.BaseDirectory));

    private static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "Wrenfold.slnx")) ? folder.FullName : Find(folder.Parent!);
}
