using System;
using System.IO;
using System.Text;

namespace Backend;

/// <summary>Writes files that only their owner can read, and that are never left half-written after a crash.</summary>
internal static class PrivateFiles
{
    private const UnixFileMode FileRights = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void CreateFolder(string folder)
    {
        Directory.CreateDirectory(folder);
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(folder, FileRights | UnixFileMode.UserExecute);
    }

    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));

    /// <summary>Writes a temporary file beside the target and renames it. After a crash, the target is either the old or the new file.</summary>
    public static void Write(string file, byte[] bytes) => File.Move(WriteBeside(file, bytes), file, overwrite: true);

    /// <summary>Writes a file, and keeps the old one under another name. After a crash, there may be only the old one, under that name.</summary>
    public static void Replace(string file, string previousFile, string text)
    {
        var written = WriteBeside(file, Encoding.UTF8.GetBytes(text));
        if (File.Exists(file))
            File.Move(file, previousFile, overwrite: true);
        File.Move(written, file, overwrite: true);
    }

    /// <summary>Writes a file unless it has this text already, so that a restart also works on a full disk.</summary>
    public static void Update(string file, string text)
    {
        if (!File.Exists(file) || File.ReadAllText(file) != text)
            Write(file, text);
    }

    private static string WriteBeside(string file, byte[] bytes)
    {
        var unfinished = file + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = FileRights;
        try
        {
            using var stream = new FileStream(unfinished, options);
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        catch (IOException)
        {
            // An incomplete file must not take up the last free space on the disk.
            File.Delete(unfinished);
            throw;
        }

        return unfinished;
    }
}
