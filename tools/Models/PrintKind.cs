namespace WrenfoldTools.Models;

/// <summary>The mapping of a printed picture onto a piece of clothing.</summary>
internal enum PrintKind
{
    None,

    /// <summary>Projected from the front through to the back.</summary>
    Front,

    /// <summary>Wrapped around the body, from the front along both sides to the back.</summary>
    Round,
}
