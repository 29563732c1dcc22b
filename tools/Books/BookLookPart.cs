namespace WrenfoldTools.Books;

/// <summary>How much of something a picture shows.</summary>
internal enum BookLookPart
{
    Whole,

    /// <summary>The lower part, which hides what is inside.</summary>
    Front,

    /// <summary>The picture inside a thought bubble.</summary>
    Thought,
}
