using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Backend;

/// <summary>Remembers every secret that the backend has given out, to look for it where it must not be.</summary>
public sealed class Secrets
{
    private readonly HashSet<string> _all = [];

    public void Add(string? secret)
    {
        if (string.IsNullOrEmpty(secret))
            return;
        lock (_all)
            _all.Add(secret);
    }

    public int Count
    {
        get
        {
            lock (_all)
                return _all.Count;
        }
    }

    public bool IsIn(string text)
    {
        lock (_all)
            return _all.Any(text.Contains);
    }

    /// <summary>The files below a folder that hold one of them as plain text.</summary>
    public IReadOnlyList<string> FilesWith(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(file => IsIn(Read(file)))];

    // Each byte becomes a letter, so that files of any kind can be searched.
    private static string Read(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        using var reader = new StreamReader(stream, System.Text.Encoding.Latin1);
        return reader.ReadToEnd();
    }
}
