using System;
using System.Numerics;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>Converts between minutes and the ranges of the duration filter. Not used at present.</summary>
public static class DurationFilterExtension
{
    private const int MinutesPerGroup = 5;
    private const int LastGroup = 7;

    /// <summary>Slightly more than five, so that exactly 5 minutes belong to the first range.</summary>
    /// <remarks>As a result, 31 and 36 minutes belong to the ranges that are labelled up to 30 and 35.</remarks>
    private const double Divisor = 5.2;

    public static DurationFilter GetDurationFilter(double minutes) =>
        minutes < 0 ? DurationFilter.None : (DurationFilter)(1 << (int)Math.Min(minutes / Divisor, LastGroup));

    public static (double From, double To) GetRange(this DurationFilter filter)
    {
        if (filter.MoreThanOneFlagSet())
            throw new ArgumentException("Cannot supply a flagged enum, limit it to one");
        var start = BitOperations.Log2((uint)filter) * MinutesPerGroup;
        return (start + 1, start + MinutesPerGroup);
    }

    public static bool MoreThanOneFlagSet(this DurationFilter filter) => BitOperations.PopCount((uint)filter) > 1;
}
