/*
 * Checks which camera an area starts with and how a runtime camera blends its nodes, on area data
 * alone. One test puts the spawn point just before or just after the middle of the way from the
 * entrance to the teacher, and the other gives the camera up to three nodes.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Areas;

public sealed class AreaCameraTests : AreaDataTestBase
{
    [Theory]
    [InlineData(0.49f, true)]
    [InlineData(0.51f, false)]
    public void FishingHoleStartsWithTheCameraOfTheEndWhereThePlayerArrives(float share, bool isEntrance)
    {
        var lake = new FishingHole();
        // The main camera is the default until a spawn point is set.
        Assert.Same(FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        var place = Vector3.Lerp(FishingHoleAreaData.Global.Entrance.Position, FishingHoleAreaData.Global.TeacherHotspot.Position, share);
        lake.SetSpawnPoint(new GeTransform(place), shouldValidateSpawnPoint: false);
        Assert.Same(isEntrance ? FishingHoleAreaData.Global.PathCamera : FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        lake.Delete();
    }

    [Theory]
    [InlineData("", 0.5f, 60)]
    [InlineData("0.2", 0.9f, 40)]
    [InlineData("0.2 0.6", 0.1f, 40)]
    [InlineData("0.2 0.6", 0.4f, 50)]
    [InlineData("0.2 0.6 0.8", 0.6f, 60)]
    [InlineData("0.2 0.6 0.8", 0.9f, 80)]
    public void RuntimeObjectCameraInterpolatesBetweenItsNodes(string times, float time, float fieldOfView)
    {
        // Node i gets 40 + 20 * i, so three nodes have 40, 60 and 80. Time 0.4 is halfway from 0.2
        // to 0.6 and gives 50, while times outside the nodes take the nearest one.
        var nodes = times.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (at, i) => new CameraNode { SplineTime = float.Parse(at), FieldOfView = 40 + 20 * i, Rotation = Turn(40 + 20 * i) }).ToList();
        var data = RuntimeObjectCamera.GetCameraData(nodes, Camera.Main!, time);
        Assert.Equal(fieldOfView, data.FOV, 0.001f);
        // The angle of each node is equal to its field of view.
        var rotation = nodes.Count == 0 ? Quaternion.Identity : Turn(fieldOfView);
        // A quaternion and its negative are the same rotation, hence the absolute value.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(rotation, data.Rotation)), 0.0001f);

        static Quaternion Turn(float degrees) => Rotations.FromEuler(0, degrees, 0);
    }
}
