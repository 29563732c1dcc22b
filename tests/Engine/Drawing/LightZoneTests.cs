using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class LightZoneTests : EngineTest
{
    [Theory]
    [InlineData(0, 0, 0, 1)]
    [InlineData(-3.5f, 0, 0, 0.75f)]
    [InlineData(0, 4, 0, 0.5f)]
    [InlineData(0, 0, 6, 0)]
    public void LightZoneFadesInFromTheSidesOfItsBox(float x, float y, float z, float share)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(x, y, z);
        var before = Atmosphere.ViewOf(camera);

        var zone = new SceneObject("Zone").Add<LightZone>();
        zone.Size = new Vector3(10);
        zone.FadeDistance = 2;
        zone.Tint = Color.Black;
        zone.FogColor = Color.White;
        zone.SunTurn = 180;
        var after = Atmosphere.ViewOf(camera);

        Assert.Equal(before.SunLight.X * (1 - share), after.SunLight.X, 0.001f);
        Assert.Equal(float.Lerp(before.Fog.X, 1, share), after.Fog.X, 0.001f);
        // The sun does not turn gradually, but all at once in the middle of the fade.
        Assert.Equal(share > 0.5f ? -before.ToSun.Z : before.ToSun.Z, after.ToSun.Z, 0.001f);
    }
}
