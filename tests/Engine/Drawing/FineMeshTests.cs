using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class FineMeshTests : EngineTest
{
    [Fact]
    public void SkinnedMeshRendererUsesItsFineMeshWhileItIsLargeOnTheScreen()
    {
        var device = (RecordingDevice)DrawingModule.Current.Device;
        device.IsRecording = true;
        var eye = new SceneObject("Eye").Add<Camera>();
        var figure = new SceneObject("Figure").Add<SkinnedMeshRenderer>();
        figure.SharedMesh = Shapes.Quad();
        figure.SharedMaterial = new Material(Shader.Find("Unlit")!, "figure");
        var fine = new Mesh(Shapes.Quad());
        fine.Triangles = [[.. fine.Triangles[0], .. fine.Triangles[0]]];
        var builds = 0;
        figure.FineMeshBuilder = () =>
        {
            builds++;
            return fine;
        };

        Assert.Equal(2, TrianglesAt(300));
        Assert.Equal(0, builds);
        Assert.Equal(4, TrianglesAt(400));
        // Slightly below the limit it keeps the fine mesh, so that it does not flicker.
        Assert.Equal(4, TrianglesAt(360));
        Assert.Equal(2, TrianglesAt(320));
        Assert.Equal(2, TrianglesAt(360));
        Assert.Equal(4, TrianglesAt(400));
        Assert.Equal(1, builds);

        int TrianglesAt(float pixels)
        {
            var distance = Window.Height / (2 * MathF.Tan(float.DegreesToRadians(eye.FieldOfView / 2)) * pixels);
            figure.Transform.Position = new Vector3(0, 0, distance);
            device.Draws.Clear();
            Host.Step();
            return device.Draws.Single(static draw => draw.Material == "figure").Triangles;
        }
    }
}
