using System;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Tech.General;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class BudgetTests : EndToEndTestBase
{
    /// <summary>Less than the 40,000 that a view may have: sifting out what is not seen takes its time as well.</summary>
    private const int MostTriangles = 28_000;

    /// <summary>The shore and the farm below the paddocks, the middle of the village, and the gardens.</summary>
    private static readonly Vector3[] FullestViews =
        [new(-20, 0, 2), new(-16, 0, 2), new(-24, 0, 8), new(-12, 0, 5), new(12, 0, 2), new(24, 0, -1), new(28, 0, 2)];

    public BudgetTests()
    {
        Rand.Seed(1);
        World.GoTo(AreaNames.World);
    }

    [Fact]
    public void TheFullestViewsOfTheHubKeepToTheBudget()
    {
        Assert.All(FullestViews, place =>
        {
            World.StandAt(place);
            Wait(3);
            AssertViewIsWithinBudget(MostTriangles);
        });
    }

    [Fact]
    public void TheCrowdLeavesGarbageOnlyWhenSomebodyBeginsSomething()
    {
        Wait(30);
        Assert.Contains(Here.StudentManager.AllStudents, static student => student.IsMoving);
        var untidy = Enumerable.Range(0, 1200).Count(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames();
            return GC.GetAllocatedBytesForCurrentThread() > before;
        });
        // New walks, changes of gait, doors and the next bars of the music make about a sixth.
        Assert.InRange(untidy, 0, 1200 / 3);
    }
}
