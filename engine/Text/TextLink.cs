namespace GameEngine;

/// <summary>A part of a text that can be tapped.</summary>
/// <param name="Id">The id in the tag, such as "a" in <c>&lt;link="a"&gt;</c>.</param>
/// <param name="Text">The visible text of the link.</param>
/// <param name="First">The index of the first character in <see cref="RichText.Characters"/>.</param>
/// <param name="Length">The number of characters.</param>
public readonly record struct TextLink(string Id, string Text, int First, int Length);
