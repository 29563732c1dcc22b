namespace WrenfoldTools.Books;

/// <summary>The way in which a person or thing is painted.</summary>
internal enum BookLookStyle
{
    Whole,

    /// <summary>The front of a container, which hides the things inside it.</summary>
    Front,

    /// <summary>The whole thing, in a thought bubble.</summary>
    Thought,

    /// <summary>The whole thing, out of focus and darker.</summary>
    Blurred,
}
