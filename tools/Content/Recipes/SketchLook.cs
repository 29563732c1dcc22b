using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>How an object of a sketch looks. What is null is not there.</summary>
internal sealed record SketchLook
{
    public SketchPlace Place { get; init; }

    /// <summary>Whether the children are pages, of which one shows.</summary>
    public bool HasPages { get; init; }

    /// <summary>The path of the sprite of its image.</summary>
    public string? Sprite { get; init; }

    /// <summary>Whether the sprite's edges keep their size.</summary>
    public bool IsStretched { get; init; }

    public Color Colour { get; init; } = Color.White;

    public string? Text { get; init; }

    /// <summary>The key of the text in the tables of the interface languages.</summary>
    public string? TextKey { get; init; }

    /// <summary>Of the letters, or the height of a button or picture.</summary>
    public float Size { get; init; }
}
