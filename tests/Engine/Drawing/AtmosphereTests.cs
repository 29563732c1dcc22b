using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class AtmosphereTests : EngineTest
{
    public override void Dispose()
    {
        // Global shader values outlive the engine host.
        Gpu.SetGlobalInt("_CloudsEnabled", 0);
        base.Dispose();
    }

    [Fact]
    public void CloudShadowsDoNotJumpAfterAnHour()
    {
        Gpu.SetGlobalTexture("_CloudTex", new Texture(1, 1));
        Gpu.SetGlobalInt("_CloudsEnabled", 1);
        Gpu.SetGlobalFloat("_CloudSpeed", 0.2f);
        Gpu.SetGlobalVector("_CloudMovementDirection", new Vector4(0.3f, 0, 0, 0));

        Step(seconds: 3599.5f);
        var before = Atmosphere.ViewOf(Matrix4x4.Identity).Clouds.X;
        Step(seconds: 1);
        var after = Atmosphere.ViewOf(Matrix4x4.Identity).Clouds.X;
        // In each second, the texture moves by this fraction of its width.
        Assert.Equal(0.003f, after - before, 0.0001f);
    }
}
