using System;
using Tech.General;

namespace Velmont.Wrenfold.Shared;

/// <summary>Converts dates of any kind to Unix time in milliseconds, and Unix time to UTC dates. Not used at present.</summary>
public static class DateTimeOffsetExtended
{
    public static DateTime FromUnixTimeMilliseconds(long milliseconds) => Epoch.FromEpochMilliseconds(milliseconds);

    /// <summary>Returns Unix time in milliseconds, truncated towards zero. A date of unspecified kind is treated as local.</summary>
    public static long ToUnixTimeMilliseconds(this DateTime date) =>
        (date.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond;
}
