/*
 * Tests which camera is the default one as the child enters and leaves camera triggers, changes
 * area, or stands on either side of camera thresholds. The trigger tests spawn their own triggers
 * through AddCameraTrigger, move the child and wait until the expected camera is current. The last
 * test moves no child: it places a separate camera at the views from the records and checks
 * walkable points against them.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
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
        // The wide trigger covers the starting place and the narrow one, while the narrow one, 1.3
        // metres away and of width 1, does not reach back to the start. Returning there leaves
        // only the wide one.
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
        // The hub trigger was never left on foot, so this shows that changing the area ends it as
        // well.
        Assert.Same(Here.DefaultCamera, CurrentCamera);
        var inKitchen = AddCameraTrigger(KitchenAreaData.Global.DoorToGarden.ExitPoint, 1);
        World.StandAt(inKitchen.Position);
        Until(() => CurrentCamera == inKitchen.Camera);
        World.StandAt(KitchenAreaData.Global.DoorToWorld.ExitPoint);
        Until(static () => CurrentCamera == Here.DefaultCamera);
    }

    /// <summary>Otherwise the child would lose herself, and what lies there.</summary>
    [Theory]
    [InlineData(AreaNames.FishingHole)]
    [InlineData(AreaNames.Bedroom)]
    [InlineData(AreaNames.MusicRoom)]
    public void CamerasThatStandStillShowAllGroundOnTheirSideOfTheThresholds(AreaNames area)
    {
        const float FaceMetres = 0.7f;
        World.GoTo(area);
        var eye = new SceneObject("Eye").Add<Camera>();
        // Sorted by X, so that the last line left of a point is the nearest one the child has
        // passed.
        var thresholds = Here.Data.TriggerMapping.Values.OfType<RuntimeObjectTriggerCameraThreshold>().OrderBy(static line => line.Position.X).ToArray();
        var lost = new List<string>();
        for (var x = -14f; x <= 14; x += 0.5f)
        {
            for (var z = -8f; z <= 8; z += 0.5f)
            {
                // Points without ground that the child can walk on within 0.05 metres are skipped.
                if (!Navigation.NearestPoint(new Vector3(x, 0, z), 0.05f, Child.Controller.Agent.AreaMask, out var ground))
                    continue;
                var passed = thresholds.LastOrDefault(line => line.Position.X < x);
                // Right of a line its front camera counts. Left of the first line it is that
                // line's back camera, and an area without lines uses its default camera.
                var view = passed?.FrontCamera ?? (thresholds.Length > 0 ? thresholds[0].BackCamera! : Here.DefaultCamera);
                Assert.Equal(CameraMode.Fixed, view.Mode);
                eye.FieldOfView = view.Fov;
                eye.Transform.Position = view.Position;
                eye.Transform.Rotation = view.Rotation;
                // The point tested is at the height of the child's face; coordinates from 0 to 1
                // lie inside the picture.
                var place = eye.WorldToViewport(ground + Vector3.UnitY * FaceMetres);
                if (place.X is < 0 or > 1 || place.Y is < 0 or > 1)
                    lost.Add($"{x} {z}");
            }
        }

        Assert.Empty(lost);
    }

    /// <summary>
    /// Binds the trigger to the area the child is in, so World.GoTo has to come first.
    /// </summary>
    private CameraTrigger AddCameraTrigger(Vector3 place, float width)
    {
        var camera = new RuntimeObjectCamera { Fov = 50, ClippingPlanes = new Vector2(0.3f, 100) };
        var record = new RuntimeObjectTriggerCamera { Camera = camera, Transform = new GeTransform(place, Quaternion.Identity, new Vector3(width)) };
        return World.Spawn(new CameraTrigger(Here, record), place);
    }
}
