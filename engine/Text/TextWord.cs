namespace GameEngine;

/// <summary>A word of a text, without the punctuation around it.</summary>
/// <param name="First">The index of the first letter or digit.</param>
/// <param name="Last">The index of the last letter or digit.</param>
public readonly record struct TextWord(int First, int Last);
