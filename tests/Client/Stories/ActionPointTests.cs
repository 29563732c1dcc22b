using Client.Areas;
using Client.EditorWorldData;
using Client.Stories;
using Tests.Support;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Stories;

public sealed class ActionPointTests : EndToEndTestBase
{
    [Theory]
    [InlineData(AreaNames.World, StoryState.Finished)]
    [InlineData(AreaNames.Kitchen, StoryState.Current)]
    public void RestoredActionPointFinishesOnlyIfThePlayerIsInItsArea(AreaNames area, StoryState expected)
    {
        World.GoTo(AreaNames.World);
        var point = new ActionPoint(StoryThreadNames.StartActivityZindleTest, default)
        {
            Area = area,
            ProgressTarget = 1,
            RuntimeObjectData = new RuntimeObjectActionPoint { Position = Child.Position, Radius = 1 },
        };
        point.Initialize(StoryState.Current);
        Frames(3);
        Assert.Equal(expected, point.State);
    }
}
