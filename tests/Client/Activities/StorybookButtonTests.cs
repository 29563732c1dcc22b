using System.Linq;
using Client.Activities.Storybook.Physicals;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

/// <summary>Tests of the picture buttons with which a child answers a question in a storybook.</summary>
public sealed class StorybookButtonTests : FlowTestBase
{
    [Theory]
    [InlineData(3, "-19,3.5 0,3.5 19,3.5")]
    [InlineData(5, "-19,15 0,15 19,15 -9.5,-8 9.5,-8")]
    public void StorybookAnswersStandInCentredRows(int count, string places)
    {
        var actual = Enumerable.Range(0, count).Select(index => Button.PlaceOf(index, count));
        Assert.Equal(places, string.Join(' ', actual.Select(static place => $"{place.X},{place.Y}")));
    }
}
