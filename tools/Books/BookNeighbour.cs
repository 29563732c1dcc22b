namespace WrenfoldTools.Books;

/// <summary>The kind of neighbour that somebody has in a picture.</summary>
internal enum BookNeighbour
{
    None,
    Thing,

    /// <summary>A person or an animal in a pose.</summary>
    Figure,
}
