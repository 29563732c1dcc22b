using System.Linq;
using Client.Areas;
using Tests.Support;
using WrenfoldTools.Bench;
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

    public PerformanceBudgetTests() => World.GoTo(AreaNames.World);

    [Fact]
    public void HubViewsStayWithinTheRenderingBudget()
    {
        Assert.All(WorldTour.HubPlaces, place =>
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
