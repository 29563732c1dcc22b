using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The appearance of an object in a <see cref="Sketch"/>.</summary>
internal sealed record SketchLook
{
    public SketchPlace Place { get; init; }

    /// <summary>Whether the children are pages, of which only one is visible.</summary>
    public bool HasPages { get; init; }

    /// <summary>The path of the object's sprite; null for none.</summary>
    public string? Sprite { get; init; }

    /// <summary>Whether the sprite is sliced, so that its borders keep their size.</summary>
    public bool IsStretched { get; init; }

    public Color Colour { get; init; } = Color.White;

    /// <summary>The object's text; null for none.</summary>
    public string? Text { get; init; }

    /// <summary>The localisation key of the text; null if it has none.</summary>
    public string? TextKey { get; init; }

    /// <summary>The font size of a text, or the height of a button or picture.</summary>
    public float Size { get; init; }
}
