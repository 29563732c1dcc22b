namespace GameEngine;

/// <summary>How a rectangle keeps its proportions.</summary>
public enum UiAspectMode
{
    Free,

    /// <summary>The height follows the width.</summary>
    WidthDecides,

    /// <summary>The width follows the height.</summary>
    HeightDecides,

    /// <summary>As large as fits into the parent.</summary>
    FitInParent,

    /// <summary>The smallest size that covers the parent.</summary>
    CoverParent,
}
