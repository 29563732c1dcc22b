namespace WrenfoldTools.Content.Recipes;

/// <summary>Where an element stands in the one around it.</summary>
internal enum SketchPlace
{
    /// <summary>The next free place, in the order of the tree.</summary>
    Next,

    /// <summary>Behind all else, over the whole area.</summary>
    Back,
    TopLeft,
    Top,
    TopRight,
    BottomLeft,
    Bottom,
    BottomRight,
}
