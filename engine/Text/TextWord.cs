namespace GameEngine;

/// <summary>A word of a text, without the punctuation around it.</summary>
/// <param name="First">The index of the first letter or digit, or of the first character if there is none.</param>
/// <param name="Last">The index of the last letter or digit, or of the last character if there is none.</param>
public readonly record struct TextWord(int First, int Last);
