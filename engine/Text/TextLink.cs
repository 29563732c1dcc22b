namespace GameEngine;

/// <summary>A stretch of text that can be tapped.</summary>
/// <param name="Id">What the tag says: "a" in <c>&lt;link="a"&gt;</c>.</param>
/// <param name="Text">What is shown.</param>
/// <param name="First">Its first character.</param>
public readonly record struct TextLink(string Id, string Text, int First, int Length);
