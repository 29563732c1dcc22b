/*
 * Checks whether a camera at the origin, looking along z, has a free line of sight to a point. The
 * tests put a ball, a half transparent picture or a figure moved by its bone about 5 units away,
 * and query points before, behind and beside it. No frame is run: the camera is asked directly
 * after the scene is built.
 */
using System;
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
        // The ball has a radius of 0.5. The line to (3, 8) passes z 5 at x 1.875 and so misses it.
        var point = new Vector3(x, 0, z);
        Assert.Equal(expected, camera.HasClearViewOf(point));
        // Naming the ball as an exception leaves nothing that could block the view.
        Assert.True(camera.HasClearViewOf(point, ball.SceneObject));
    }

    [Theory]
    [InlineData(-0.3f, 8, true)]
    [InlineData(-0.3f, 3, false)]
    [InlineData(0.3f, 8, false)]
    public void OnlyTheOpaquePartOfAPictureHidesAPoint(float x, float z, bool expected)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var texture = new Texture(8, 8);
        for (var pixel = 0; pixel < 64; pixel++)
            texture.SetPixel(pixel % 8, pixel / 8, pixel % 8 < 4 ? Color.White : Color.Clear);
        var picture = new SceneObject("Picture").Add<SpriteRenderer>();
        picture.Transform.Position = new Vector3(0, 0, 5);
        picture.Sprite = new Sprite(texture, new Rect(0, 0, 8, 8), new Vector2(0.5f), pixelsPerUnit: 4);
        // Scaling by z / 5 makes the line cross the picture's plane at exactly x, whatever the
        // point's distance.
        Assert.Equal(expected, camera.IsHiddenBy(picture.SceneObject, new Vector3(x * z / 5, 0, z)));
    }

    [Fact]
    public void FigureHidesWhatIsBehindItsPresentPose()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var mesh = Shapes.Ball();
        mesh.BindPoses = [Matrix4x4.Identity];
        mesh.BoneWeights = new BoneWeight[mesh.Positions.Length];
        Array.Fill(mesh.BoneWeights, new BoneWeight(0, 1));
        mesh.Apply();
        var figure = new SceneObject("Figure").Add<SkinnedMeshRenderer>();
        var bone = new SceneObject("Bone").Transform;
        figure.SharedMesh = mesh;
        figure.Bones = [bone];
        // Moves the visible ball away while the figure's transform stays at the origin, so only a
        // test against the posed mesh gives the results below.
        bone.Position = new Vector3(3, 0, 5);
        Assert.True(camera.IsHiddenBy(figure.SceneObject, new Vector3(6, 0, 10)));
        Assert.False(camera.Sees(new Vector3(6, 0, 10)));
        Assert.True(camera.Sees(new Vector3(0, 0, 10)));
        // This point is on the line through the ball's centre, since 1.2 / 2 equals 3 / 5, but it
        // lies in front of the ball.
        Assert.False(camera.IsHiddenBy(figure.SceneObject, new Vector3(1.2f, 0, 2)));
        Assert.False(camera.IsHiddenBy(figure.SceneObject, new Vector3(0, 0, 10)));
    }
}
