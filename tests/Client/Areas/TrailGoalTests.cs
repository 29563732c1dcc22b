/*
 * Passes plain positions to BreadCrumbs.PointsAlong and TrailGoal.ChooseFresh and checks what they
 * return.
 */
using System;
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
        // The points run from the end of the path to its start, 0.5 apart along the path: from
        // (0.25, 0.25) it is 0.25 to the corner and 0.25 on to the origin.
        Assert.Equal([new(0, 0, 0), new(0.25f, 0, 0.25f), new(0.25f, 0, 0.75f)], points);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(13)]
    public void TrailGoalRepeatsNoRecentActivityWhileThereAreOthers(int count)
    {
        var places = Enumerable.Range(0, count).Select(static x => new Vector3(x)).ToList();
        var recent = new List<Vector3>();
        // All 40 calls share one list, which lets a choice depend on earlier ones.
        var turns = Enumerable.Range(0, 40).Select(_ => TrailGoal.ChooseFresh(places, recent)).ToArray();
        // With one place a round is 1, and Max below keeps the loop advancing.
        var round = Math.Min(count, TrailGoal.RecentTargetedPositionTrackingLength + 1);
        // Each round begins with the last activity of the one before.
        for (var start = 0; start + round <= turns.Length; start += Math.Max(1, round - 1))
            Assert.Equal(round, turns.Skip(start).Take(round).Distinct().Count());
    }
}
