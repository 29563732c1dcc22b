using System;

namespace Tech.General;

/// <summary>Converts dates to and from Unix time in milliseconds.</summary>
public static class Epoch
{
    /// <summary>Not used at present.</summary>
    public static DateTime FromEpochMilliseconds(long millisecondsSinceEpoch) =>
        DateTime.UnixEpoch.AddMilliseconds(millisecondsSinceEpoch);

    public static long ToEpochMilliseconds(DateTime dateUtc)
    {
        if (dateUtc.Kind != DateTimeKind.Utc)
            throw new Exception($"{dateUtc} isn't utc");
        return (long)(dateUtc - DateTime.UnixEpoch).TotalMilliseconds;
    }
}
