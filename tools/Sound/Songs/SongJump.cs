namespace WrenfoldTools.Sound;

/// <summary>A jump from the end of a song's part to any part of the song, which may be the same one.</summary>
/// <param name="Part">The name of the part where the song continues.</param>
/// <param name="Parameter">The parameter that the jump depends on; null for an unconditional jump.</param>
/// <param name="Value">The value that the parameter must have.</param>
/// <param name="IsNegated">Whether the parameter must have any other value instead.</param>
public readonly record struct SongJump(string Part, string? Parameter = null, float Value = 0, bool IsNegated = false);
