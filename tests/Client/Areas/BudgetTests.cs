using System;
using System.Linq;
using System.Numerics;
using Client.Areas;
using GameEngine;
using Tech.General;
using Xunit;

namespace Tests.Areas;

public sealed class BudgetTests : WorldTest
{
    /// <summary>Less than the 40,000 that a view may have: sifting out what is not seen takes its time as well.</summary>
    private const int MostTriangles = 28_000;

    private const int MostDraws = 200;

    /// <summary>The shore and the farm below the paddocks, the middle of the village, and the gardens.</summary>
    private static readonly Vector3[] FullestViews = [new(-20, 0, 2), new(-16, 0, 2), new(-24, 0, 8), new(-12, 0, 5), new(12, 0, 2), new(24, 0, -1), new(28, 0, 2)];

    public BudgetTests()
    {
        Rand.Seed(1);
        GoTo(AreaNames.World);
    }

    [Fact]
    public void The_fullest_views_of_the_hub_keep_to_the_budget()
    {
        (DrawingModule.Current.Device as RecordingDevice)?.IsRecording = true;
        Assert.All(FullestViews, place =>
        {
            StandAt(place);
            Wait(3);
            Host.IsUnseen = false;
            Frames();
            Host.IsUnseen = true;
            Assert.InRange(FrameFigures.Triangles, 5000, MostTriangles);
            Assert.InRange(FrameFigures.Draws, 30, MostDraws);
        });
    }

    [Fact]
    public void The_crowd_leaves_garbage_only_when_somebody_begins_something()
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
