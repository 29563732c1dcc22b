namespace WrenfoldTools.Books;

/// <summary>The way in which a person or thing is painted.</summary>
internal enum BookLookStyle
{
    Whole,

    /// <summary>The part of a container or bed that hides the things or the sleeper in it.</summary>
    Front,

    /// <summary>The whole thing, or the head and shoulders of a person, in a thought bubble.</summary>
    Thought,

    /// <summary>The whole thing, out of focus and darker.</summary>
    Blurred,
}
