using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>A word and its notes, one for each syllable. Extra notes belong to the last syllable, and extra syllables share the last note.</summary>
public sealed record SungWord(string Text, IReadOnlyList<SungNote> Notes);
