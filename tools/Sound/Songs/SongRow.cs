using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>The music of one instrument, or the lyrics of one singer, in a part of a song.</summary>
/// <param name="Performer">The name of an instrument, an effect or a speaker.</param>
/// <param name="Db">The volume relative to the other rows, in decibels.</param>
/// <param name="IsSung">Whether the performer is a speaker, who sings.</param>
/// <param name="Tokens">The notes or syllables.</param>
public sealed record SongRow(string Performer, double Db, bool IsSung, IReadOnlyList<SongToken> Tokens);
