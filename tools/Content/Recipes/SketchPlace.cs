namespace WrenfoldTools.Content.Recipes;

/// <summary>Where an element stands in the one around it.</summary>
internal enum SketchPlace
{
    /// <summary>The next free place, in the order of the tree.</summary>
    Next,

    /// <summary>Behind all else, over the whole area.</summary>
    Back,

    /// <summary>Over the whole area, in turn with others: a page.</summary>
    Over,
    TopLeft,
    Top,
    TopRight,
    BottomLeft,
    Bottom,
    BottomRight,
}
