using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas.Guidance;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

/// <summary>Tests of where the guidance trail leads and where its crumbs lie, without running the game.</summary>
public sealed class TrailGoalTests : FlowTestBase
{
    [Fact]
    public void BreadCrumbsKeepTheirDistanceAroundCorners()
    {
        Vector3[] corners = [new(0.25f, 0, 1), new(0.25f, 0, 0), new(0.125f, 0, 0), new(-0.5f, 0, 0)];
        var points = BreadCrumbs.PointsAlong(corners, []).Select(static point => Vector3.Round(point * 100) / 100);
        Assert.Equal([new(0, 0, 0), new(0.25f, 0, 0.25f), new(0.25f, 0, 0.75f)], points);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    public void TrailGoalChoosesEveryActivityBeforeRepeatingOne(int count)
    {
        var places = Enumerable.Range(0, count).Select(static x => new Vector3(x)).ToList();
        var recent = new List<Vector3>();
        var turns = Enumerable.Range(0, 40).Select(_ => TrailGoal.ChooseFresh(places, recent)).ToArray();
        Assert.Equal(count, turns.Take(count).Distinct().Count());
        Assert.True(count == 1 || turns.Zip(turns.Skip(1)).All(static pair => pair.First != pair.Second));
    }
}
