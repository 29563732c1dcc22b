namespace WrenfoldTools.Books;

/// <summary>The part of a person or thing that a picture shows.</summary>
internal enum BookLookPart
{
    Whole,

    /// <summary>The front of a container, which hides the things inside it.</summary>
    Front,

    /// <summary>The thing in a thought bubble.</summary>
    Thought,

    /// <summary>The whole thing, out of focus and darker.</summary>
    Blurred,
}
