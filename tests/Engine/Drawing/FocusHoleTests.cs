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
}
