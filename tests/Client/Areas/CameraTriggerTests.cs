using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class CameraTriggerTests : EndToEndTestBase
{
    private static RuntimeObjectCamera? CurrentCamera => GameCamera.Instance!.DefaultCamera;

    [Fact]
    public void CameraTriggerReturnsToTheSurroundingTriggersCamera()
    {
        World.GoTo(AreaNames.World);
        var place = Child.Position;
        var wide = AddCameraTrigger(place, 4);
        var narrow = AddCameraTrigger(place + new Vector3(1.3f, 0, 0), 1);
        Until(() => CurrentCamera == wide.Camera);
        World.StandAt(narrow.Position);
        Until(() => CurrentCamera == narrow.Camera);
        World.StandAt(place);
        Until(() => CurrentCamera == wide.Camera);
    }

    [Fact]
    public void CameraTriggerEndsWhenThePlayerLeavesItOrItsArea()
    {
        World.GoTo(AreaNames.World);
        var inWorld = AddCameraTrigger(Child.Position, 4);
        Until(() => CurrentCamera == inWorld.Camera);
        World.GoTo(AreaNames.Kitchen);
        Assert.Same(Here.DefaultCamera, CurrentCamera);
        var inKitchen = AddCameraTrigger(KitchenAreaData.Global.DoorToGarden.ExitPoint, 1);
        World.StandAt(inKitchen.Position);
        Until(() => CurrentCamera == inKitchen.Camera);
        World.StandAt(KitchenAreaData.Global.DoorToWorld.ExitPoint);
        Until(static () => CurrentCamera == Here.DefaultCamera);
    }

    private CameraTrigger AddCameraTrigger(Vector3 place, float width)
    {
        var camera = new RuntimeObjectCamera { Fov = 50, ClippingPlanes = new Vector2(0.3f, 100) };
        var record = new RuntimeObjectTriggerCamera { Camera = camera, Transform = new GeTransform(place, Quaternion.Identity, new Vector3(width)) };
        return World.Spawn(new CameraTrigger(Here, record), place);
    }
}
