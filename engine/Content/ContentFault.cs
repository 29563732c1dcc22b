namespace GameEngine;

/// <summary>A fault that was found while an asset was read or built, such as a broken reference.</summary>
/// <param name="Path">The path of the asset.</param>
/// <param name="Line">The line in the asset's source file; 0 if it is unknown.</param>
public sealed record ContentFault(string Path, int Line, string Reason)
{
    public override string ToString() => $"{Path}{(Line > 0 ? $", line {Line}" : "")}: {Reason}";
}
