using System.Numerics;

namespace GameEngine;

/// <summary>Where a character of a text stands, in the text's own space.</summary>
public readonly record struct TextCharacter
{
    /// <summary>The character; U+FFFC for an inline picture.</summary>
    public char Character { get; init; }

    public Vector2 BottomLeft { get; init; }

    public Vector2 BottomRight { get; init; }

    /// <summary>The height of the line's top at this character.</summary>
    public float Ascender { get; init; }

    public float Descender { get; init; }

    /// <summary>The height on which the character's line stands.</summary>
    public float Baseline { get; init; }

    /// <summary>Whether the character has a visible glyph; false for spaces.</summary>
    public bool IsVisible { get; init; }

    /// <summary>The mesh that holds its corners, for <see cref="RichText.MeshColors"/>.</summary>
    public int Mesh { get; init; }

    /// <summary>The first of its four corners in that mesh.</summary>
    public int FirstVertex { get; init; }
}
