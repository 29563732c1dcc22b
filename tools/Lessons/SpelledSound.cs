namespace WrenfoldTools.Lessons;

/// <summary>Some letters of a word with the sound that they stand for.</summary>
/// <param name="Sound">In the phonetic alphabet.</param>
/// <param name="Speech">What the speech program calls it.</param>
internal sealed record SpelledSound(string Letters, string Sound, string Speech);
