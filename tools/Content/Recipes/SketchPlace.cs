namespace WrenfoldTools.Content.Recipes;

/// <summary>The position of a UI element within its parent.</summary>
internal enum SketchPlace
{
    /// <summary>The next free place in the middle, in the order of the tree.</summary>
    Next,

    /// <summary>The whole area, behind all other elements.</summary>
    Back,

    /// <summary>The whole area, in front of the other elements: a page, of which only one is visible.</summary>
    Over,
    TopLeft,
    Top,
    TopRight,
    BottomLeft,
    Bottom,
    BottomRight,
}
