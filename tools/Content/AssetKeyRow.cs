namespace WrenfoldTools.Content;

/// <summary>An asset key of the program, with the table's description of the asset.</summary>
/// <param name="Key">The full name of the enumeration and the member.</param>
/// <param name="Path">The path of the asset in the pack.</param>
/// <param name="AssetType">The asset's type in the words of the table; null if it is unknown.</param>
/// <param name="Content">The kind of content.</param>
/// <param name="Hint">A description of what the asset shows, says or does.</param>
/// <param name="IsUsed">Whether anything loads the asset.</param>
/// <param name="NeededForStart">Whether the asset is loaded before the first screens can appear.</param>
/// <param name="IsOptional">Whether the program works without the asset.</param>
public sealed record AssetKeyRow(
    string Key, string Path, string? AssetType, string? Content, string? Hint, bool IsUsed, bool NeededForStart, bool IsOptional);
