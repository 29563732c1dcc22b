using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>A vowel of a sung phrase and its notes.</summary>
/// <param name="Start">The index of the vowel in the phonemes of the phrase.</param>
/// <param name="End">The index after the vowel.</param>
/// <param name="IsStressed">Whether the vowel begins with a mark of stress.</param>
/// <param name="IsDiphthong">Whether the vowel changes towards its end.</param>
/// <param name="Notes">The notes, with times from the first beat of the phrase.</param>
internal sealed record SungSyllable(int Start, int End, bool IsStressed, bool IsDiphthong, IReadOnlyList<SungNote> Notes);
