using System;
using System.Numerics;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>Leads from minutes to their range and back.</summary>
public static class DurationFilterExtension
{
    private const int MinutesPerGroup = 5;

    // A little more than five, so that five minutes belong to the first range.
    private const double Divisor = 5.2;

    public static DurationFilter GetDurationFilter(double minutes) =>
        minutes < 0 ? DurationFilter.None : (DurationFilter)(1 << (int)Math.Min(minutes / Divisor, 7));

    public static (double From, double To) GetRange(this DurationFilter filter)
    {
        if (filter.MoreThanOneFlagSet())
            throw new ArgumentException("Cannot supply a flagged enum, limit it to one");
        var before = BitOperations.Log2((uint)filter) * MinutesPerGroup;
        return (before + 1, before + MinutesPerGroup);
    }

    public static bool MoreThanOneFlagSet(this DurationFilter filter) => BitOperations.PopCount((uint)filter) > 1;
}
