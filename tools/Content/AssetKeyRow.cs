namespace WrenfoldTools.Content;

/// <summary>One asset that the program names by key.</summary>
/// <param name="Key">The enumeration with its namespace, a dot and the member.</param>
/// <param name="Path">Where the asset lies in the content.</param>
/// <param name="AssetType">The word of the table for its type; null if it is not known.</param>
/// <param name="Content">The kind of content.</param>
/// <param name="Hint">What it shows, says or does.</param>
/// <param name="IsUsed">Whether anything loads it.</param>
/// <param name="NeededForStart">Whether it is loaded before the first screens can show.</param>
/// <param name="IsOptional">Whether the program gets on without it.</param>
public sealed record AssetKeyRow(
    string Key, string Path, string? AssetType, string? Content, string? Hint, bool IsUsed, bool NeededForStart, bool IsOptional);
