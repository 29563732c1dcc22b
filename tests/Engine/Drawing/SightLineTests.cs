using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class SightLineTests : EngineTest
{
    [Theory]
    [InlineData(0, 8, false)]
    [InlineData(0, 3, true)]
    [InlineData(3, 8, true)]
    public void CameraSeesAPointUnlessAMeshStandsBeforeIt(float x, float z, bool expected)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var ball = new SceneObject("Ball").Add<MeshRenderer>();
        ball.Transform.Position = new Vector3(0, 0, 5);
        ball.SharedMesh = Shapes.Ball();
        ball.SharedMaterial = new Material(Shader.Find("Unlit")!);
        var point = new Vector3(x, 0, z);
        Assert.Equal(expected, camera.HasClearViewOf(point));
        Assert.True(camera.HasClearViewOf(point, ball.SceneObject));
    }
}
