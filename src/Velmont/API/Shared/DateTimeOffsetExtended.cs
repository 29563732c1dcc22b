using System;

namespace Velmont.Wrenfold.Shared;

/// <summary>Milliseconds since the beginning of 1970, for dates of any kind.</summary>
public static class DateTimeOffsetExtended
{
    public static DateTime FromUnixTimeMilliseconds(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds);

    /// <summary>The whole milliseconds, cut off towards zero. A date of no kind counts as local.</summary>
    public static long ToUnixTimeMilliseconds(this DateTime date) =>
        (date.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond;
}
