/*
 * Walks the child between the pond and the tent on the hill of the fishing hole and checks that
 * the default camera changes with the side she is on.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class CameraThresholdTests : EndToEndTestBase
{
    [Fact]
    public void CameraThresholdsOfTheFishingHoleSwitchItsCameras()
    {
        World.GoTo(AreaNames.FishingHole);
        var pond = FishingHoleAreaData.Global.TeacherHotspot_Player;
        var hill = FishingHoleAreaData.Interactives.Tent;
        // The pond comes twice, so that the threshold is crossed in both directions.
        foreach (var (goal, camera) in new[]
        {
            (pond, FishingHoleAreaData.Global.MainCamera), (hill, FishingHoleAreaData.Global.HillCamera), (pond, FishingHoleAreaData.Global.MainCamera),
        })
        {
            // A partial path is allowed, so the walk may end short of the goal.
            var walk = Child.Controller.WalkToWorldPoint(goal.Position, allowPartialPath: true)!;
            Until(() => walk.IsDeleted);
            Wait(2);
            Assert.Same(camera, GameCamera.Instance!.DefaultCamera);
            Shot(goal == pond ? "pond" : "hill");
        }
    }
}
