using System.Numerics;

namespace GameEngine;

/// <summary>A text without tags, and all that its layout depends on.</summary>
/// <param name="Characters">The text itself.</param>
/// <param name="Size">The font size.</param>
/// <param name="Room">The size of the rectangle in which the text is aligned.</param>
/// <param name="Alignment">The place of the text in that rectangle.</param>
/// <param name="Wraps">Whether lines are wrapped at the width of the rectangle.</param>
internal readonly record struct PlainText(string Characters, float Size, Vector2 Room, UiAlignment Alignment, bool Wraps);
