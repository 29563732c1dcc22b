namespace GameEngine;

/// <summary>A line of a text after wrapping. Lengths are in the text's own space.</summary>
/// <param name="First">The index of the first character.</param>
/// <param name="Last">The index of the last character, which may be a space or a line break.</param>
/// <param name="Width">The width without spaces at the end.</param>
/// <param name="Baseline">The y coordinate of the baseline.</param>
/// <param name="Ascender">The y coordinate of the line's upper edge.</param>
/// <param name="Descender">The y coordinate of the line's lower edge.</param>
public readonly record struct TextLine(int First, int Last, float Width, float Baseline, float Ascender, float Descender);
