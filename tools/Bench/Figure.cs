using System;

namespace WrenfoldTools.Bench;

/// <summary>One measured value and its limit, both in <paramref name="Unit"/>.</summary>
/// <param name="Note">Further information that is printed after the limit.</param>
public sealed record Figure(string Case, double Value, double Limit, string Unit, string Note = "")
{
    /// <summary>The unit of frame times that are given as a multiple of the cheapest possible frame.</summary>
    public const string TimesFloor = "x floor";

    /// <summary>The factor by which a time may exceed its limit on a busy machine before the benchmark fails.</summary>
    private const double TimeMargin = 2;

    private const string Ok = "ok";

    public Verdict Verdict
    {
        get
        {
            if (Value <= Limit)
                return Verdict.Ok;
            // Sizes and counts are the same on every machine, so only times get a margin.
            var isTime = Unit is "s" or "ms" or "µs" or TimesFloor;
            return isTime && Value <= Limit * TimeMargin ? Verdict.Over : Verdict.Missed;
        }
    }

    /// <summary>Whether a printed figure keeps its limit.</summary>
    public static bool IsOk(string line) => line.StartsWith(Ok, StringComparison.Ordinal);

    public override string ToString()
    {
        var verdict = Verdict switch
        {
            Verdict.Ok => Ok,
            Verdict.Over => "over",
            _ => "MISSED",
        };
        return $"{verdict,-7}{Case,-70}{Value,12:0.###} of {Limit:0.###} {Unit}  {Note}".TrimEnd();
    }
}
