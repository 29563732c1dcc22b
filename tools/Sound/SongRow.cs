using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>What one instrument plays, or one speaker sings, in a part.</summary>
/// <param name="Tokens">When it begins and how long it lasts, in beats, and the note, word or hit.</param>
public sealed record SongRow(string Name, double Db, bool IsSung, IReadOnlyList<(double Beat, double Length, string Text)> Tokens);
