/*
 * Checks that seconds split into whole minutes and a rest of two digits, without hours: 125 gives
 * 2 and 05, 3600 gives 60 and 00.
 */
using Client.TeacherPlatform.Utility;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class TimeFormatterTests : FlowTestBase
{
    [Theory]
    [InlineData(0, "0", "00")]
    [InlineData(125, "2", "05")]
    [InlineData(3600, "60", "00")]
    public void TimeFormatterDividesSecondsIntoMinutesAndTheRest(int seconds, string minutes, string rest)
    {
        Assert.Equal(minutes, TimeFormatter.GetMinutesOnly(seconds));
        Assert.Equal(rest, TimeFormatter.GetSecondsOnly(seconds));
    }
}
