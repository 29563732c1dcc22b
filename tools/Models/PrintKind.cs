namespace WrenfoldTools.Models;

/// <summary>How the picture printed on a piece of clothing is laid over it.</summary>
internal enum PrintKind
{
    None,

    /// <summary>Projected from the front through to the back.</summary>
    Front,

    /// <summary>Wrapped around the body, from the front along both sides to the back.</summary>
    Round,
}
