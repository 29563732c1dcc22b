using System;
using System.Collections.Concurrent;
using System.IO;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Keeps what took long to make, by the text of all that it was made from.</summary>
public sealed class SoundCache(string folder)
{
    /// <summary>Raise it when the code makes something else from the same sources.</summary>
    public const int Version = 8;

    /// <summary>What is being made right now, so that nobody makes it twice.</summary>
    private readonly ConcurrentDictionary<string, Lazy<byte[]>> _making = new();

    public byte[] Get(string source, Func<byte[]> make)
    {
        var name = Digests.Of($"{Version}\n{source}");
        try
        {
            return _making.GetOrAdd(name, _ => new Lazy<byte[]>(() => ReadOrMake(name, make))).Value;
        }
        finally
        {
            _making.TryRemove(name, out _);
        }
    }

    private byte[] ReadOrMake(string name, Func<byte[]> make)
    {
        var file = Path.Combine(folder, name[..2], name[2..]);
        if (File.Exists(file))
            return File.ReadAllBytes(file);
        var made = make();
        AtomicFile.Write(file, made);
        return made;
    }
}
