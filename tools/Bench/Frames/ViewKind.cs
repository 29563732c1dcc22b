namespace WrenfoldTools.Bench;

/// <summary>The classes of views, each with its own frame time limits.</summary>
public enum ViewKind
{
    /// <summary>2D screens and the wardrobe.</summary>
    Flat,

    /// <summary>Rooms, the gender selection screen and the intro.</summary>
    Room,

    /// <summary>The hub and the outdoor games.</summary>
    Outdoors,
}
