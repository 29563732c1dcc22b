namespace GameEngine;

/// <summary>An authoring error in an asset.</summary>
/// <param name="Path">The asset.</param>
/// <param name="Line">The line of its source; 0 if that is not known.</param>
public sealed record ContentFault(string Path, int Line, string Reason)
{
    public override string ToString() => $"{Path}{(Line > 0 ? $", line {Line}" : "")}: {Reason}";
}
