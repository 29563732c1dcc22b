namespace GameEngine;

/// <summary>A word of a text from its first to its last letter or digit, without the marks around it.</summary>
public readonly record struct TextWord(int First, int Last)
{
    public int Length => Last - First + 1;
}
