namespace GameEngine;

/// <summary>The ways in which a <see cref="UiAspectFitter"/> keeps the aspect ratio of its rectangle.</summary>
public enum UiAspectMode
{
    /// <summary>The rectangle keeps its size.</summary>
    Free,

    /// <summary>The rectangle gets the largest size that fits into the parent.</summary>
    FitInParent,

    /// <summary>The rectangle gets the smallest size that covers the parent.</summary>
    CoverParent,
}
