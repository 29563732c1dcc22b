namespace WrenfoldTools.Books;

/// <summary>How far people and animals turn to the side. The values are degrees.</summary>
internal enum BookTurn
{
    /// <summary>Towards the reader.</summary>
    None = 0,

    /// <summary>For somebody who is alone, or whose pose itself turns the head.</summary>
    Slight = 18,

    /// <summary>To somebody else, with the face still towards the reader.</summary>
    Company = 28,

    /// <summary>To whom or what somebody watches.</summary>
    Watching = 44,

    /// <summary>To the left or right because the author says so.</summary>
    Sideways = 55,
}
