namespace GameEngine;

/// <summary>The sizes that a <see cref="UiSizeFitter"/> can give its rectangle.</summary>
public enum UiFitMode
{
    /// <summary>The rectangle keeps its size.</summary>
    Free,

    /// <summary>The content's preferred size.</summary>
    Preferred,
}
