using System;
using System.IO;
using System.Text;

namespace WrenfoldTools.Content;

/// <summary>Writes files beside their place and renames them, so that nobody ever reads half a file.</summary>
internal static class AtomicFile
{
    public static void Write(string file, string text) => Write(file, Encoding.UTF8.GetBytes(text));

    public static void Write(string file, byte[] bytes) => Write(file, name => File.WriteAllBytes(name, bytes));

    public static void Write(string file, Action<string> write)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var beside = $"{file}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}.new";
        try
        {
            write(beside);
            File.Move(beside, file, overwrite: true);
        }
        finally
        {
            File.Delete(beside);
        }
    }
}
