using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>A word and the notes on which it is sung: one for each syllable, and any further ones for the last syllable.</summary>
public sealed record SungWord(string Text, IReadOnlyList<SungNote> Notes);
