namespace GameEngine;

/// <summary>Which size a fitter gives its rectangle.</summary>
public enum UiFitMode
{
    /// <summary>It keeps its size.</summary>
    Free,

    /// <summary>The content's minimum size.</summary>
    Min,

    /// <summary>The size that the content prefers.</summary>
    Preferred,
}
