/*
 * Checks the conversion between DateTime and Unix milliseconds in both directions.
 */
using System;
using Tests.Support;
using Velmont.Wrenfold.Shared;
using Xunit;

namespace Tests.Accounts;

public sealed class DateTimeOffsetExtendedTests : FlowTestBase
{
    [Fact]
    public void DateTimeOffsetExtendedTruncatesToWholeMilliseconds()
    {
        Assert.Equal(1500, DateTime.UnixEpoch.AddSeconds(1.5).ToUnixTimeMilliseconds());
        // Fractions are cut towards zero; rounding down would give -1.
        Assert.Equal(0, DateTime.UnixEpoch.AddMilliseconds(-0.9).ToUnixTimeMilliseconds());
    }

    /// <summary>
    /// A day has 24 * 60 * 60 * 1000 = 86400000 ms.
    /// </summary>
    [Fact]
    public void DateTimeOffsetExtendedReadsTimesBefore1970() =>
        Assert.Equal(DateTime.UnixEpoch.AddDays(-1), DateTimeOffsetExtended.FromUnixTimeMilliseconds(-86400000));
}
