using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>A word with the notes on which it is sung: one for each syllable, further ones for the last.</summary>
public sealed record SungWord(string Text, IReadOnlyList<SungNote> Notes);
