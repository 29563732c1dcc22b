namespace GameEngine;

/// <summary>An error that an author has made in an asset.</summary>
/// <param name="Path">The path of the asset.</param>
/// <param name="Line">The line in the asset's source file; 0 if it is unknown.</param>
public sealed record ContentFault(string Path, int Line, string Reason)
{
    public override string ToString() => $"{Path}{(Line > 0 ? $", line {Line}" : "")}: {Reason}";
}
