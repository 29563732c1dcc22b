using System;

namespace WrenfoldTools.Content;

/// <summary>One asset of the pack: its path, the name of its type, and its bytes.</summary>
public sealed class ContentPiece
{
    /// <summary>The type of those that lie beside the pack as files, for libraries that open them by name.</summary>
    public const string LooseFile = nameof(LooseFile);

    private readonly Lazy<byte[]> _bytes;

    public ContentPiece(string path, string type, byte[] bytes) : this(path, type, Digests.Of(bytes), () => bytes)
    {
    }

    /// <summary>A stored asset. An incremental build needs only the digest of most assets, so the bytes are loaded on demand.</summary>
    internal ContentPiece(string path, string type, string digest, Func<byte[]> load)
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
