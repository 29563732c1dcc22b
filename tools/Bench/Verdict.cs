namespace WrenfoldTools.Bench;

/// <summary>The comparison of a measured value with its limit.</summary>
public enum Verdict
{
    /// <summary>At or below the limit.</summary>
    Ok,

    /// <summary>Above the limit, but within the margin that a busy machine may add.</summary>
    Over,

    /// <summary>Above the limit and beyond the margin, which only times have. The benchmark fails.</summary>
    Missed,
}
