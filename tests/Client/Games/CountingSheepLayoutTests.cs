using System;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep;
using Tests.Support;
using Xunit;

namespace Tests.Games;

/// <summary>Tests of where the animals of the counting game stand, without playing it.</summary>
public sealed class CountingSheepLayoutTests : FlowTestBase
{
    /// <summary>Fourteen animals stand in three rows, and those in front are larger.</summary>
    [Fact]
    public void CountingSheepPlacesManyAnimalsInRows()
    {
        const float FrontRowY = -1.65f;
        const float BackRowY = -0.5f;
        const float RowDistance = (BackRowY - FrontRowY) / 2;
        var rows = CountingSheepActivity.FindSpots(14)
            .GroupBy(static spot => MathF.Round((spot.Y - FrontRowY) / RowDistance))
            .OrderBy(static row => row.Key);
        Assert.Equal([5, 5, 4], rows.Select(static row => row.Count()));
        Assert.Equal(1.715f, CountingSheepActivity.ScaleAt(FrontRowY), 0.001f);
        Assert.Equal(0.565f, CountingSheepActivity.ScaleAt(BackRowY), 0.001f);
    }
}
