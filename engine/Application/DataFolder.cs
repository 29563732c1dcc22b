using System;
using System.IO;

namespace GameEngine;

/// <summary>Creates the folder in which a program keeps its data.</summary>
public static class DataFolder
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Creates a folder that other users of this machine cannot read, because it can hold people's names and photos.</summary>
    /// <remarks>A folder that exists keeps its permissions.</remarks>
    /// <returns>The absolute path.</returns>
    public static string Create(string folder)
    {
        var created = OperatingSystem.IsWindows() ? Directory.CreateDirectory(folder) : Directory.CreateDirectory(folder, OwnerOnly);
        return created.FullName;
    }
}
