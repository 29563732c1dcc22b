using System;
using System.Collections.Concurrent;
using System.IO;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Keeps synthesised sounds in a folder, by a text that describes everything that they are made from.</summary>
public sealed class SoundCache(string folder)
{
    /// <summary>Increase it when the code makes different sounds from the same descriptions.</summary>
    public const int Version = 10;

    /// <summary>The sounds that this object is making right now, so that two threads that share it never make the same one.</summary>
    private readonly ConcurrentDictionary<string, Lazy<byte[]>> _inProgress = new();

    /// <summary>Returns the cached result for a description, or makes it.</summary>
    public byte[] Get(string description, Func<byte[]> make)
    {
        var key = Digests.Of($"{Version}\n{description}");
        try
        {
            return _inProgress.GetOrAdd(key, _ => new Lazy<byte[]>(() => ReadOrMake(key, make))).Value;
        }
        finally
        {
            _inProgress.TryRemove(key, out _);
        }
    }

    private byte[] ReadOrMake(string key, Func<byte[]> make)
    {
        var file = Path.Combine(folder, key[..2], key[2..]);
        if (File.Exists(file))
            return File.ReadAllBytes(file);
        var result = make();
        AtomicFile.Write(file, result);
        return result;
    }
}
