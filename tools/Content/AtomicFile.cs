using System;
using System.IO;
using System.Text;

namespace WrenfoldTools.Content;

/// <summary>Writes a temporary file and renames it, so that other processes never read a half-written one.</summary>
internal static class AtomicFile
{
    /// <summary>The ending of the temporary files.</summary>
    public const string TemporaryEnding = ".new";

    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));

    public static void Write(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var temporaryFile = $"{file}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}{TemporaryEnding}";
        try
        {
            File.WriteAllBytes(temporaryFile, bytes);
            File.Move(temporaryFile, file, overwrite: true);
        }
        finally
        {
            File.Delete(temporaryFile);
        }
    }
}
