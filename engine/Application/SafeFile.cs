using System;
using System.IO;

namespace GameEngine;

/// <summary>Writes files so that after any crash either the old or the new one is there, whole.</summary>
internal static class SafeFile
{
    /// <summary>Writes the file beside its place and renames it. It is on the disk when this returns.</summary>
    public static void Write(string file, ReadOnlySpan<byte> bytes, UnixFileMode mode = UnixFileMode.None)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var beside = $"{file}.{Environment.ProcessId}.new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (mode != UnixFileMode.None && !OperatingSystem.IsWindows())
            options.UnixCreateMode = mode;
        try
        {
            using (var stream = new FileStream(beside, options))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }

            File.Move(beside, file, overwrite: true);
        }
        finally
        {
            File.Delete(beside);
        }
    }

    /// <summary>Puts an unreadable file out of the way, where somebody can still look at it.</summary>
    public static void SetAside(string file, Exception reason)
    {
        EngineLog.Warning($"{file} can't be read and is now {Path.GetFileName(file)}.bad: {reason.Message}");
        File.Move(file, file + ".bad", overwrite: true);
    }
}
