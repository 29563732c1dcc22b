/*
 * Checks which range a duration in minutes falls into: a negative one falls into none, and 500
 * minutes still into Group8.
 */
using Client.TeacherPlatform.Sections.Library;
using Tests.Support;
using Xunit;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Tests.Classroom;

public sealed class DurationFilterTests : FlowTestBase
{
    /// <summary>
    /// The border between the first two ranges lies between 5.1 and 5.2, not at 5.
    /// </summary>
    [Theory]
    [InlineData(-1, DurationFilter.None)]
    [InlineData(5.1, DurationFilter.Group1)]
    [InlineData(5.2, DurationFilter.Group2)]
    [InlineData(36.4, DurationFilter.Group7)]
    [InlineData(500, DurationFilter.Group8)]
    public void DurationFilterFindsTheRangeOfADuration(double minutes, DurationFilter expected) =>
        Assert.Equal(expected, DurationFilterExtension.GetDurationFilter(minutes));
}
