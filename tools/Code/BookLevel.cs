namespace WrenfoldTools.Code;

/// <summary>How high or far away something is in a book's picture.</summary>
public enum BookLevel
{
    Ground,
    Middle,
    High,

    /// <summary>On the ground near the horizon, and so smaller.</summary>
    Far,
}
