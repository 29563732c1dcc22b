namespace WrenfoldTools.Models;

/// <summary>The mapping of a printed picture onto a piece of clothing.</summary>
internal enum PrintKind
{
    None,

    /// <summary>Projected flat onto the front and, from another part of the picture, onto the back.</summary>
    Flat,

    /// <summary>Wrapped around the body, from the front along both sides to the back.</summary>
    Round,
}
