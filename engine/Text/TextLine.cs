namespace GameEngine;

/// <summary>A line as it came out of the wrapping.</summary>
/// <param name="First">Its first character.</param>
/// <param name="Last">Its last character, blanks and the line break included.</param>
/// <param name="Width">Without the blanks at its end.</param>
/// <param name="Baseline">The height on which its letters stand.</param>
/// <param name="Ascender">The top of the line.</param>
/// <param name="Descender">The bottom of the line.</param>
public readonly record struct TextLine(int First, int Last, float Width, float Baseline, float Ascender, float Descender);
