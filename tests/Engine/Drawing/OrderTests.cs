/*
 * Checks in which order, and whether at all, the engine draws meshes, seen by a camera at z -10
 * that looks towards larger z. The constructor starts an engine whose device records draw calls
 * instead of showing them. A test then creates quads or a ball, runs one frame with Step and
 * compares the recorded calls with what it expects. Draws are told apart by material name, so a
 * test gives its materials distinct names.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Drawing;

public sealed class OrderTests : IDisposable
{
    /// <summary>
    /// This initializer runs before the constructor's body, which needs the running engine to reach
    /// DrawingModule.Current. xUnit creates a new instance for each test row, so no row sees
    /// another's scene.
    /// </summary>
    private readonly EngineHost _host = new(new EngineOptions());
    private readonly RecordingDevice _device;

    public OrderTests()
    {
        _device = (RecordingDevice)DrawingModule.Current.Device;
        _device.IsRecording = true;
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.Transform.Position = new Vector3(0, 0, -10);
    }

    public void Dispose() => _host.Dispose();

    // Each thing: name, queue (solid up to 2500), sorting order, z.
    [Theory]
    [InlineData("far near", "near:3000:0:1", "far:3000:0:5")]
    [InlineData("near far", "near:3000:0:1", "far:3000:1:5")]
    [InlineData("first second", "first:3000:0:2", "second:3000:0:2")]
    [InlineData("low high", "high:3100:0:5", "low:3000:0:1")]
    [InlineData("under over", "over:3000:2:5", "under:3100:-1:1")]
    [InlineData("solid sky sprite", "sprite:3000:-5:9", "solid:2000:7:1")]
    [InlineData("board picture", "picture:1001:0:2", "board:1000:0:1")]
    public void WhatIsSeeThroughGoesByOrderThenQueueThenDistance(string expected, params string[] things)
    {
        // Things are created in the order of the row. That settles the row "first second", where
        // queue, sorting order and distance are all equal.
        foreach (var thing in things)
            Make(thing.Split(':'));
        _host.Step();

        var drawn = _device.Draws.Select(static draw => draw.Thing == "sky" ? "sky" : draw.Material);
        // Rows that don't name the sky expect it in front, which is where Arranged puts it.
        Assert.Equal(expected.Contains("sky") ? expected : "sky " + expected, string.Join(' ', Arranged(drawn.ToArray(), expected)));
    }

    // A ball of radius 2; the picture's edge is near x 8.5. Shares of its triangles.
    [Theory]
    [InlineData(0, 1, 0.3f, 0.45f)]
    [InlineData(0, -1, 0.3f, 0.45f)]
    [InlineData(8.5f, 1, 0.1f, 0.3f)]
    public void WhatFacesAwayOrLiesBesideThePictureIsNotDrawn(float x, float mirror, float least, float most)
    {
        var ball = new SceneObject("Ball").Add<MeshRenderer>();
        ball.SharedMesh = Shapes.Ball();
        ball.SharedMaterial = new Material(Shader.Find("VaskelShader")!, "ball");
        ball.Transform.Position = new Vector3(x, 0, 0);
        ball.Transform.LocalScale = new Vector3(4 * mirror, 4, 4);
        _host.Step();

        // Three indices make one triangle, so this is the drawn share of the ball. A ball seen
        // from nearby shows less than half of its surface, and at x 8.5 about half of that lies
        // outside the picture. A negative scale reverses the winding of the triangles, yet the
        // same share must remain.
        Assert.InRange(_device.Draws.Single(static draw => draw.Material == "ball").Triangles * 3f / ball.SharedMesh.Triangles[0].Length, least, most);
    }

    [Fact]
    public void OpaqueThingsGoFromNearToFarWithTheTerrainLast()
    {
        Mesh(new Material(Shader.Find("Unlit")!, "terrain"), 0).Transform.LocalScale = new Vector3(50);
        Mesh(new Material(Shader.Find("Unlit")!, "wall"), 1).Transform.LocalScale = new Vector3(6);
        Mesh(new Material(Shader.Find("Unlit")!, "far"), 9);
        Mesh(new Material(Shader.Find("Unlit")!, "near"), 2);
        _host.Step();

        // This is not plain distance: the wall at z 1 stands nearer than "near" at z 2, but the
        // two enlarged quads come after the small ones.
        Assert.Equal("near far wall terrain sky", string.Join(' ', _device.Draws.Select(static draw => draw.Thing == "sky" ? "sky" : draw.Material)));
    }

    [Fact]
    public void OnlyWhatTheCameraCanSeeIsDrawn()
    {
        Mesh(new Material(Shader.Find("Unlit")!, "seen"), 0);
        // The camera stands at z -10, so z -20 is behind it.
        Mesh(new Material(Shader.Find("Unlit")!, "behind"), -20);
        Mesh(new Material(Shader.Find("Unlit")!, "hidden"), 0).SceneObject.Active = false;
        Mesh(new Material(Shader.Find("Unlit")!, "other layer"), 0).SceneObject.Layer = 5;
        // Clears bit 5 alone, so the other layers stay visible.
        SceneObject.AllOf<Camera>()[0].LayerMask = ~(1 << 5);
        _host.Step();

        Assert.Equal(["seen", ""], _device.Draws.Select(static draw => draw.Material));
    }

    // Solid things come before the sky: the table leaves the sky out where it does not matter.
    private static string[] Arranged(string[] drawn, string expected) =>
        expected.Contains("sky") || drawn[0] == "sky" ? drawn : ["sky", .. drawn.Where(static name => name != "sky")];

    private static void Make(string[] thing)
    {
        var material = new Material(Shader.Find("SpriteShader")!, thing[0]) { Queue = int.Parse(thing[1]) };
        Mesh(material, float.Parse(thing[3])).SortingOrder = int.Parse(thing[2]);
    }

    private static MeshRenderer Mesh(Material material, float z)
    {
        var thing = new SceneObject(material.Name);
        thing.Transform.Position = new Vector3(0, 0, z);
        var renderer = thing.Add<MeshRenderer>();
        renderer.SharedMesh = Shapes.Quad();
        renderer.SharedMaterial = material;
        return renderer;
    }
}
