namespace WrenfoldTools.Books;

/// <summary>The angles by which people and animals turn to the side, in degrees.</summary>
internal enum BookTurn
{
    /// <summary>Towards the reader.</summary>
    None = 0,

    /// <summary>For somebody who turns to nobody, or whose pose itself turns the head.</summary>
    Slight = 18,

    /// <summary>Towards a neighbour, or wherever a greater turn would hide or spoil the face.</summary>
    Moderate = 28,

    /// <summary>Towards the person or thing that somebody watches.</summary>
    Watching = 44,

    /// <summary>To the left or right because the author says so.</summary>
    Sideways = 55,
}
