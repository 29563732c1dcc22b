using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class CanvasMeshTests : EngineTest
{
    private readonly InterfaceRig _rig;
    private readonly RecordingDevice _device;

    public CanvasMeshTests()
    {
        _rig = new InterfaceRig(Host);
        _device = (RecordingDevice)DrawingModule.Current.Device;
    }

    [Fact]
    public void CanvasDrawsTheMeshesBelowItInHierarchyOrder()
    {
        _device.IsRecording = true;
        var card = AddMeshBetweenImages(_rig.Canvas, "card");
        var other = _rig.Add<UiCanvas>("other", 0, 0, 100, 100, new SceneObject("root").Transform);
        other.Camera = _rig.Camera;
        other.Mode = UiCanvasMode.Camera;
        AddMeshBetweenImages(other, "coin");
        other.Enabled = false;
        // The coin's canvas is disabled, so the coin belongs to the world, and here it lies behind the card's canvas.
        Assert.Equal("coin elements card elements", DrawnOrder());

        // Both changes happen in one frame, so the number of enabled canvases stays the same.
        _rig.Canvas.Enabled = false;
        other.Enabled = true;
        Assert.Equal("card elements coin elements", DrawnOrder());

        card.SetParent(other.Transform);
        Assert.Equal("elements coin elements card", DrawnOrder());
        card.SetParent(null);
        Assert.Equal("card elements coin elements", DrawnOrder());
    }

    /// <summary>Adds a mesh between two images in the hierarchy, but a little behind them in space.</summary>
    private Transform AddMeshBetweenImages(UiCanvas canvas, string name)
    {
        _rig.Add<UiImage>("back", 500, 300, 100, 100, canvas.Transform);
        var renderer = _rig.Add<MeshRenderer>(name, 500, 300, 100, 100, canvas.Transform);
        renderer.SharedMesh = Shapes.Quad();
        renderer.SharedMaterial = new Material(Shader.Find("SpriteShader")!, name) { Queue = 3000 };
        renderer.Transform.LocalPosition += new Vector3(0, 0, 50);
        _rig.Add<UiImage>("front", 500, 300, 100, 100, canvas.Transform);
        return renderer.Transform;
    }

    private string DrawnOrder()
    {
        _device.Draws.Clear();
        Step();
        return string.Join(' ', _device.Draws
            .Where(static draw => draw.Geometry != "sky")
            .Select(static draw => draw.Geometry == "triangles" ? "elements" : draw.Material));
    }
}
