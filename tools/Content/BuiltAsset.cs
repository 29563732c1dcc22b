using System;

namespace WrenfoldTools.Content;

/// <summary>A built asset: its path, the name of its type, and its bytes.</summary>
public sealed class BuiltAsset
{
    /// <summary>The type of files that are installed beside the pack, because libraries open them by name.</summary>
    public const string LooseFile = nameof(LooseFile);

    private readonly Lazy<byte[]> _bytes;

    public BuiltAsset(string path, string type, byte[] bytes) : this(path, type, Digests.Of(bytes), () => bytes)
    {
    }

    /// <summary>Creates a stored asset. Its bytes are loaded on demand, because an incremental build needs only the digests of most assets.</summary>
    internal BuiltAsset(string path, string type, string digest, Func<byte[]> load)
    {
        Path = path;
        Type = type;
        Digest = digest;
        _bytes = new Lazy<byte[]>(load);
    }

    public string Path { get; }

    public string Type { get; }

    public byte[] Bytes => _bytes.Value;

    internal string Digest { get; }
}
