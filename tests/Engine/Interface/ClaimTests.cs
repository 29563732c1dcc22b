/*
 * Checks the order in which canvases and the meshes below them are drawn, using a device that
 * records its draws. Sandwich puts a mesh between two images of a canvas, and Drawn runs one frame
 * and turns the recorded draws into a string of words. The single test then toggles the canvases
 * and moves the card, and compares that string after each change, so every step starts from the
 * state the previous one left.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Interface;

public sealed class ClaimTests : IDisposable
{
    private readonly InterfaceRig _rig = new();
    private readonly RecordingDevice _device = (RecordingDevice)DrawingModule.Current.Device;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void CanvasesDrawWhatStandsBelowThemAtItsPlace()
    {
        _device.IsRecording = true;
        var card = Sandwich(_rig.Canvas, "card");
        var other = _rig.Add<UiCanvas>("other", 0, 0, 100, 100, new SceneObject("root").Transform);
        other.Camera = _rig.Camera;
        other.Mode = UiCanvasMode.Camera;
        Sandwich(other, "coin");
        other.Enabled = false;
        // What no canvas claims is a thing of the world, and here it lies behind both canvases.
        Assert.Equal("coin elements card elements", Drawn());

        // Both in one frame: there are as many canvases as before.
        _rig.Canvas.Enabled = false;
        other.Enabled = true;
        Assert.Equal("card elements coin elements", Drawn());

        // The card becomes the last child of the other canvas, so it is drawn after that canvas's
        // front image.
        card.SetParent(other.Transform);
        Assert.Equal("elements coin elements card", Drawn());
        card.SetParent(null);
        Assert.Equal("card elements coin elements", Drawn());
    }

    /// <summary>Puts a mesh between two elements, and a little behind them.</summary>
    private Transform Sandwich(UiCanvas canvas, string name)
    {
        _rig.Add<UiImage>("back", 500, 300, 100, 100, canvas.Transform);
        var renderer = _rig.Add<MeshRenderer>(name, 500, 300, 100, 100, canvas.Transform);
        renderer.SharedMesh = Shapes.Quad();
        // The material carries the mesh's name because Drawn reports meshes by their material.
        renderer.SharedMaterial = new Material(Shader.Find("SpriteShader")!, name) { Queue = 3000 };
        renderer.Transform.LocalPosition += new Vector3(0, 0, 50);
        _rig.Add<UiImage>("front", 500, 300, 100, 100, canvas.Transform);
        return renderer.Transform;
    }

    private string Drawn()
    {
        // Draws of earlier frames must go, or they would precede the new ones in the string.
        _device.Draws.Clear();
        _rig.Step();
        return string.Join(' ', _device.Draws
            .Where(static draw => draw.Thing != "sky")
            .Select(static draw => draw.Thing == "triangles" ? "elements" : draw.Material));
    }
}
