using System;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class PerformanceBudgetTests : EndToEndTestBase
{
    /// <summary>
    /// Lower than the general limit of 40,000 triangles, because culling the crowded hub also takes time.
    /// About 9,000 of them are for the eight classmates who may stand in one view.
    /// </summary>
    private const int MostTriangles = 32_000;

    /// <summary>The places in the hub from which the most triangles are in view.</summary>
    private static readonly Vector3[] FullestViews =
        [new(-20, 0, 2), new(-16, 0, 2), new(-24, 0, 8), new(-12, 0, 5), new(12, 0, 2), new(24, 0, -1), new(28, 0, 2)];

    public PerformanceBudgetTests() => World.GoTo(AreaNames.World);

    [Fact]
    public void HubViewsStayWithinTheRenderingBudget()
    {
        Assert.All(FullestViews, place =>
        {
            World.StandAt(place);
            Wait(3);
            AssertViewIsWithinBudget(MostTriangles);
        });
    }

    [Fact]
    public void HubCrowdAllocatesInFewFrames()
    {
        const int FrameCount = 1200;
        Wait(30);
        Assert.Contains(Here.StudentManager.AllStudents, static student => student.IsMoving);
        var allocatingFrames = MeasureAllocations(FrameCount).Count(static bytes => bytes > 0);
        // New walks, changed animations, doors and the next bars of the music allocate in about a sixth of the frames.
        Assert.InRange(allocatingFrames, 0, FrameCount / 3);
    }
}
