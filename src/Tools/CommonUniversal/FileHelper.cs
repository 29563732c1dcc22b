using System;
using System.IO;
using System.Linq;

namespace Tools.CommonUniversal;

/// <summary>Copies, empties and deletes folders, and finds programs.</summary>
public static class FileHelper
{
    /// <summary>Deletes a folder with all in it, but nothing that links in it point to. What is in use stays behind.</summary>
    public static void DirectoryDelete(string path)
    {
        if (!Directory.Exists(path))
            return;
        try
        {
            // Deleting a link to a folder takes the link alone.
            if (new DirectoryInfo(path).LinkTarget == null)
                DirectoryDeleteInProcess(path);
            Directory.Delete(path);
        }
        catch (IOException)
        {
        }
    }

    /// <summary>Copies the files that match a pattern.</summary>
    /// <param name="sourceDirName">The folder to copy.</param>
    /// <param name="destDirName">The new folder; files in it are overwritten.</param>
    /// <param name="copySubDirs">Whether to copy the folders below too, even those without a matching file.</param>
    /// <param name="filter">The pattern for file names.</param>
    /// <param name="verbose">Has no effect.</param>
    /// <param name="removeReadOnly">Whether the copies can be written.</param>
    public static void DirectoryCopy(
        string sourceDirName, string destDirName, bool copySubDirs, string filter = "*", bool verbose = false, bool removeReadOnly = false)
    {
        if (!Directory.Exists(sourceDirName))
            throw new DirectoryNotFoundException("Source directory does not exist or could not be found: " + sourceDirName);
        // Before the destination exists, which may lie below the source.
        var folders = copySubDirs ? Directory.GetDirectories(sourceDirName) : [];
        Directory.CreateDirectory(destDirName);
        foreach (var file in Directory.GetFiles(sourceDirName, filter))
        {
            var copy = Path.Combine(destDirName, Path.GetFileName(file));
            CopyFile(file, copy);
            if (removeReadOnly)
                File.SetAttributes(copy, File.GetAttributes(copy) & ~FileAttributes.ReadOnly);
        }

        foreach (var folder in folders)
        {
            var copy = Path.Combine(destDirName, Path.GetFileName(folder));
            DirectoryCopy(folder, copy, copySubDirs, filter, verbose, removeReadOnly);
        }
    }

    /// <summary>Empties a folder, which itself stays.</summary>
    public static void DirectoryDeleteInProcess(string dirPath)
    {
        if (!Directory.Exists(dirPath))
            return;
        foreach (var file in Directory.GetFiles(dirPath))
            File.Delete(file);
        foreach (var folder in Directory.GetDirectories(dirPath))
            Directory.Delete(folder, recursive: true);
    }

    /// <summary>Looks for a file in the current folder, then along the search path for programs.</summary>
    public static string? GetFullPath(string fileName)
    {
        if (File.Exists(fileName))
            return Path.GetFullPath(fileName);
        return (Environment.GetEnvironmentVariable("PATH") ?? "")
            .Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries)
            .Select(folder => Path.Combine(folder, fileName))
            .FirstOrDefault(File.Exists);
    }

    public static bool ExistsOnPath(string fileName) => GetFullPath(fileName) != null;

    private static void CopyFile(string source, string destination)
    {
        try
        {
            File.Copy(source, destination, overwrite: true);
        }
        catch (IOException)
        {
            // Another program may just have looked at the file.
            File.Copy(source, destination, overwrite: true);
        }
    }
}
