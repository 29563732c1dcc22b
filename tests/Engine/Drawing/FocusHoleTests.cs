using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class FocusHoleTests : EngineTest
{
    [Theory]
    [InlineData(0, -3, 3, true)]
    [InlineData(0, -3, 0.4f, false)]
    [InlineData(0, 3, 3, false)]
    [InlineData(4, -3, 3, false)]
    public void OnlyHighObjectsInFrontOfTheFocusGetAHole(float x, float z, float height, bool expected)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 1.5f, -10);
        var bounds = Bounds.FromCentre(new Vector3(x, height / 2, z), new Vector3(1, height, 1));
        Assert.False(FocusHole.IsNeededIn(bounds, camera));

        camera.Focus = new Vector3(0, 0.5f, 0);
        Assert.Equal(expected, FocusHole.IsNeededIn(bounds, camera));
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, true)]
    public void AnimatedObjectsGetAHoleOnlyIfTheyRevealTheFocus(bool isAnimated, bool revealsFocus, bool expected)
    {
        var obstacle = new SceneObject("Obstacle");
        obstacle.Transform.Position = new Vector3(0, 0.8f, -3);
        if (isAnimated)
            obstacle.Add<Animator>();
        var renderer = obstacle.Add<MeshRenderer>();
        renderer.SharedMesh = Shapes.Box();
        renderer.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
        renderer.RevealsFocus = revealsFocus;

        var list = new DrawList();
        list.Begin(LookAtFocus());
        list.AddRenderer(renderer, renderer.Bounds);
        Assert.Equal(expected, list.Last.HidesFocus);
    }

    [Theory]
    [InlineData(0, -3, 0.35f)]
    [InlineData(0.5f, -3, 0.675f)]
    [InlineData(1, -3, 1)]
    [InlineData(0, -0.1f, 0.88f)]
    [InlineData(0, 3, 1)]
    public void SpriteIsTransparentOnlyInFrontOfTheFocus(float x, float z, float expected) =>
        Assert.Equal(expected, FocusHole.OpacityAt(new Vector3(x, 0.8f, z), LookAtFocus()), 2);

    /// <summary>Adds a camera that looks along the z axis at its focus near the origin.</summary>
    private static Camera LookAtFocus()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 1.5f, -10);
        camera.Focus = new Vector3(0, 0.5f, 0);
        return camera;
    }
}
