using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace Backend;

/// <summary>All secrets that the backend has given out. Tests search for them in files and requests that must not contain any.</summary>
public sealed class Secrets
{
    private readonly HashSet<string> _all = [];

    public int Count
    {
        get
        {
            lock (_all)
                return _all.Count;
        }
    }

    public void Add(string? secret)
    {
        if (string.IsNullOrEmpty(secret))
            return;
        lock (_all)
            _all.Add(secret);
    }

    /// <summary>Whether a text contains any of the secrets.</summary>
    public bool IsIn(string text)
    {
        lock (_all)
            return _all.Any(text.Contains);
    }

    /// <summary>The files below a folder that contain any of the secrets as plain text.</summary>
    public IReadOnlyList<string> FilesWith(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(file => IsIn(Read(file)))];

    private static string Read(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        // Latin-1 maps each byte to one character, so that binary files can be searched too.
        using var reader = new StreamReader(stream, Encoding.Latin1);
        return reader.ReadToEnd();
    }
}
