namespace WrenfoldTools.Bench;

/// <summary>One measured value beside its limit, both in <paramref name="Unit"/>.</summary>
public sealed record Figure(string Case, double Value, double Limit, string Unit)
{
    /// <summary>How much a noisy machine may add.</summary>
    private const double Margin = 2;

    /// <summary>Sizes are the same on every machine: only times get the margin.</summary>
    public bool IsMissed => Value > Limit * (Unit is "ms" or "s" or "µs" ? Margin : 1);
}
