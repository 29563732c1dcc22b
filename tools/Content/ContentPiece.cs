namespace WrenfoldTools.Content;

/// <summary>One asset of the pack: its path, the name of its type, and its bytes.</summary>
public sealed record ContentPiece(string Path, string Type, byte[] Bytes)
{
    /// <summary>The type of those that lie beside the pack as files, for libraries that open them by name.</summary>
    public const string LooseFile = nameof(LooseFile);
}
