using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class CameraTests : EngineTest
{
    public CameraTests() : base(new EngineOptions { Width = 1000, Height = 500 })
    {
    }

    [Theory]
    [InlineData(0, 0, 5, 500, 250)]
    [InlineData(2, 1, 5, 600, 300)]
    [InlineData(-2, 0, 5, 400, 250)]
    public void CameraConvertsWorldPointsToTheScreenAndBack(float x, float y, float z, float screenX, float screenY)
    {
        var camera = CreateCamera();
        camera.Orthographic = true;
        var projected = camera.WorldToScreen(new Vector3(x, y, z));

        AssertNear(new Vector3(screenX, screenY, z), projected);
        AssertNear(new Vector3(x, y, z), camera.ScreenToWorld(projected));
        AssertNear(new Vector3(x, y, 0.3f), camera.RayThrough(new Vector2(projected.X, projected.Y)).Origin);

        camera.Orthographic = false;
        AssertNear(new Vector3(x, y, z), camera.ScreenToWorld(camera.WorldToScreen(new Vector3(x, y, z))));
    }

    [Fact]
    public void PointsBehindTheCameraLieOutsideItsViewport()
    {
        var camera = CreateCamera();
        foreach (var point in new Vector3[] { new(0.1f, 0, -1), new(0, 0.2f, -5), new(-3, 1, -0.01f) })
        {
            var projected = camera.WorldToViewport(point);
            Assert.False(projected is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }, $"{point} is in view at {projected}");
            Assert.True(projected.Z < 0);
        }
    }

    [Fact]
    public void CameraIgnoresTheScaleOfItsTransform()
    {
        var camera = CreateCamera();
        var before = camera.WorldToScreen(new Vector3(1, 1, 5));
        camera.Transform.LocalScale = Vector3.Zero;

        AssertNear(before, camera.WorldToScreen(new Vector3(1, 1, 5)));
    }

    [Fact]
    public void CamerasAreDrawnByDepthAndInsideTheCallbacksOfOthers()
    {
        var calls = new List<string>();
        var inner = CreateCamera("inner", calls, depth: 0);
        inner.Enabled = false;
        inner.Target = new RenderTexture(8, 8, name: "inner");
        CreateCamera("last", calls, depth: 5);
        CreateCamera("first", calls, depth: 1, inside: inner);
        CreateCamera("second", calls, depth: 1);
        Host.Step();

        Assert.Equal(["first to the window", "inner to inner", "first still to the window", "second to the window", "last to the window"], calls);
    }

    private static Camera CreateCamera() => new SceneObject("Eye").Add<Camera>();

    private static Camera CreateCamera(string name, List<string> calls, float depth, Camera? inside = null)
    {
        var sceneObject = new SceneObject(name);
        var camera = sceneObject.Add<Camera>();
        camera.Depth = depth;
        var recorder = sceneObject.Add<CallbackRecorder>();
        recorder.Calls = calls;
        recorder.Inside = inside;
        return camera;
    }

    private sealed class CallbackRecorder : ScriptComponent
    {
        public List<string> Calls = [];
        public Camera? Inside;

        protected override void CameraDone()
        {
            Calls.Add($"{Name} to {Gpu.Target?.Name ?? "the window"}");
            if (Inside == null)
                return;
            Inside.Draw();
            Calls.Add($"{Name} still to {Gpu.Target?.Name ?? "the window"}");
        }
    }
}
