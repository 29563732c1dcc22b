namespace WrenfoldTools.Books;

/// <summary>How far people and animals turn to the side. The values are degrees.</summary>
internal enum BookTurn
{
    /// <summary>Towards the reader.</summary>
    None = 0,

    /// <summary>For somebody who is alone.</summary>
    Slight = 18,

    /// <summary>To somebody else, with the face still towards the reader.</summary>
    Company = 28,

    /// <summary>To whom or what somebody watches.</summary>
    Watching = 44,

    /// <summary>For walking and running to the left or right.</summary>
    Sideways = 55,
}
