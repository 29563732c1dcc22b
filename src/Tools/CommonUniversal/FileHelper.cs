using System;
using System.IO;
using System.Linq;

namespace Tools.CommonUniversal;

/// <summary>Copies, empties and deletes folders, and finds programs. Not used at present.</summary>
public static class FileHelper
{
    /// <summary>Deletes a folder and its contents, but not the targets of links. If a file is in use, it and possibly others stay, without an error.</summary>
    public static void DirectoryDelete(string path)
    {
        if (!Directory.Exists(path))
            return;
        try
        {
            // If the folder itself is a link, only the link is deleted.
            if (new DirectoryInfo(path).LinkTarget == null)
                DirectoryDeleteInProcess(path);
            Directory.Delete(path);
        }
        catch (IOException)
        {
            // A file is in use. It stays, and others may stay too.
        }
    }

    /// <summary>Copies the files that match a pattern.</summary>
    /// <param name="sourceDirName">The folder to copy.</param>
    /// <param name="destDirName">The new folder; files in it are overwritten.</param>
    /// <param name="copySubDirs">Whether to copy subfolders too, even those without a matching file.</param>
    /// <param name="filter">The pattern for file names.</param>
    /// <param name="verbose">Has no effect.</param>
    /// <param name="removeReadOnly">Whether to make the copies writable.</param>
    public static void DirectoryCopy(
        string sourceDirName, string destDirName, bool copySubDirs, string filter = "*", bool verbose = false, bool removeReadOnly = false)
    {
        if (!Directory.Exists(sourceDirName))
            throw new DirectoryNotFoundException("Source directory does not exist or could not be found: " + sourceDirName);
        // List the subfolders before the destination is created, because it may be a new subfolder of the source.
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

    /// <summary>Deletes the contents of a folder, but not the folder itself.</summary>
    public static void DirectoryDeleteInProcess(string dirPath)
    {
        if (!Directory.Exists(dirPath))
            return;
        foreach (var file in Directory.GetFiles(dirPath))
            File.Delete(file);
        foreach (var folder in Directory.GetDirectories(dirPath))
            Directory.Delete(folder, recursive: true);
    }

    /// <summary>Finds a file in the current folder or in the folders of the PATH variable; null if there is none.</summary>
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
            // Retry once, because another program may have had the file open for a moment.
            File.Copy(source, destination, overwrite: true);
        }
    }
}
