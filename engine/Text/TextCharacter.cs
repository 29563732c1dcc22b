using System.Numerics;

namespace GameEngine;

/// <summary>The position of a character in a text, in the text's own space.</summary>
public readonly record struct TextCharacter
{
    /// <summary>The character; U+FFFC for an inline picture.</summary>
    public char Character { get; init; }

    public Vector2 BottomLeft { get; init; }

    public Vector2 BottomRight { get; init; }

    /// <summary>The y coordinate of the character's upper edge.</summary>
    public float Ascender { get; init; }

    /// <summary>The y coordinate of the character's lower edge.</summary>
    public float Descender { get; init; }

    /// <summary>The y coordinate of the baseline.</summary>
    public float Baseline { get; init; }

    /// <summary>Whether anything is drawn for the character. Plain spaces are invisible, but underlined ones are not.</summary>
    public bool IsVisible { get; init; }

    /// <summary>The index of the first of the four vertices in <see cref="RichText.VertexColors"/> that a visible character has.</summary>
    public int FirstVertex { get; init; }
}
