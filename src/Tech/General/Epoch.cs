using System;

namespace Tech.General;

/// <summary>Counts milliseconds since the beginning of 1970 in universal time.</summary>
public static class Epoch
{
    public static DateTime FromEpochMilliseconds(long millisecondsSinceEpoch) =>
        DateTime.UnixEpoch.AddMilliseconds(millisecondsSinceEpoch);

    public static long ToEpochMilliseconds(DateTime dateUtc)
    {
        if (dateUtc.Kind != DateTimeKind.Utc)
            throw new Exception($"{dateUtc} isn't utc");
        return (long)(dateUtc - DateTime.UnixEpoch).TotalMilliseconds;
    }
}
