using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Drawing;

public sealed class CameraTests : IDisposable
{
    private readonly EngineHost _host = new(new EngineOptions { Width = 1000, Height = 500 });

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 0, 5, 500, 250)]
    [InlineData(2, 1, 5, 600, 300)]
    [InlineData(-2, 0, 5, 400, 250)]
    public void PointsConvertThereAndBack(float x, float y, float z, float screenX, float screenY)
    {
        var camera = Camera();
        camera.Orthographic = true;
        var seen = camera.WorldToScreen(new Vector3(x, y, z));

        Near(new Vector3(screenX, screenY, z), seen);
        Near(new Vector3(x, y, z), camera.ScreenToWorld(seen));
        Near(new Vector3(x, y, 0.3f), camera.RayThrough(new Vector2(seen.X, seen.Y)).Origin);

        camera.Orthographic = false;
        Near(new Vector3(x, y, z), camera.ScreenToWorld(camera.WorldToScreen(new Vector3(x, y, z))));
    }

    [Fact]
    public void WhatIsBehindTheCameraLiesOutsideThePicture()
    {
        var camera = Camera();
        foreach (var point in new Vector3[] { new(0.1f, 0, -1), new(0, 0.2f, -5), new(-3, 1, -0.01f) })
        {
            var seen = camera.WorldToViewport(point);
            Assert.False(seen is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }, $"{point} is seen at {seen}");
            Assert.True(seen.Z < 0);
        }
    }

    [Fact]
    public void ThePoseIgnoresScale()
    {
        var camera = Camera();
        var before = camera.WorldToScreen(new Vector3(1, 1, 5));
        camera.Transform.LocalScale = Vector3.Zero;

        Near(before, camera.WorldToScreen(new Vector3(1, 1, 5)));
    }

    [Fact]
    public void CamerasDrawByDepthAndInsideEachOthersHooks()
    {
        var calls = new List<string>();
        var inner = Camera("inner", calls, depth: 0);
        inner.Enabled = false;
        inner.Target = new RenderTexture(8, 8, name: "inner");
        Camera("last", calls, depth: 5);
        Camera("first", calls, depth: 1, inside: inner);
        Camera("second", calls, depth: 1);
        _host.Step();

        Assert.Equal(["first to the window", "inner to inner", "first still to the window", "second to the window", "last to the window"], calls);
    }

    private static Camera Camera() => new SceneObject("Eye").Add<Camera>();

    private static Camera Camera(string name, List<string> calls, float depth, Camera? inside = null)
    {
        var thing = new SceneObject(name);
        var camera = thing.Add<Camera>();
        camera.Depth = depth;
        var noter = thing.Add<Noter>();
        noter.Calls = calls;
        noter.Inside = inside;
        return camera;
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");

    private sealed class Noter : ScriptComponent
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
