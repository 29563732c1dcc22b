namespace WrenfoldTools.Code;

/// <summary>The height or distance at which an item stands in a book's picture.</summary>
public enum BookLevel
{
    Ground,
    Middle,
    High,

    /// <summary>The ground near the horizon, where items are smaller.</summary>
    Far,

    /// <summary>Near the viewer: the item is large, and the lower edge of the picture cuts it off.</summary>
    Close,
}
