using System;
using System.IO;

namespace GameEngine;

/// <summary>Writes files atomically, so that a crash leaves either the old or the new file intact.</summary>
internal static class SafeFile
{
    /// <summary>Writes a temporary file, flushes it to disk, and renames it into place.</summary>
    /// <exception cref="IOException">
    /// The file can't be written, or it exists and may not be overwritten. A lack of permission throws an <see cref="UnauthorizedAccessException"/> instead.
    /// </exception>
    public static void Write(string file, ReadOnlySpan<byte> bytes, UnixFileMode mode = UnixFileMode.None, bool overwrite = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var temporaryFile = $"{file}.{Environment.ProcessId}.new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (mode != UnixFileMode.None && !OperatingSystem.IsWindows())
            options.UnixCreateMode = mode;
        try
        {
            using (var stream = new FileStream(temporaryFile, options))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }

            File.Move(temporaryFile, file, overwrite);
        }
        finally
        {
            File.Delete(temporaryFile);
        }
    }

    /// <summary>Renames an unreadable file, keeping it for diagnosis.</summary>
    public static void SetAside(string file, Exception reason)
    {
        File.Move(file, file + ".bad", overwrite: true);
        EngineLog.Warning($"{file} can't be read and is now {Path.GetFileName(file)}.bad: {reason.Message}");
    }
}
