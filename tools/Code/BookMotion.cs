namespace WrenfoldTools.Code;

/// <summary>The movement of an item while a page of a topic book is read aloud.</summary>
public enum BookMotion
{
    /// <summary>The item is visible from the start. When its turn comes, it grows a little for a moment, as if it hopped.</summary>
    Hop,
    Still,

    /// <summary>The item comes in from the nearer side or, if each page has a picture of its own, from the side that lets it move forwards.</summary>
    Enter,
    Leave,
    Fall,

    /// <summary>The item flies in from the left and hovers.</summary>
    Fly,

    /// <summary>The item pops up. Several items pop up one after the other, at the speed of counting aloud.</summary>
    Appear,
}
