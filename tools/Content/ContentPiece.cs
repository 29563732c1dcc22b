namespace WrenfoldTools.Content;

/// <summary>One asset of the pack: its path, the name of its type, and its bytes.</summary>
public sealed record ContentPiece(string Path, string Type, byte[] Bytes);
