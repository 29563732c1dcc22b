using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds the light, sky, fog and cloud values that shaders receive.</summary>
internal static class Atmosphere
{
    /// <summary>The fraction of the cloud texture that scrolls past in one second at speed 1.</summary>
    private const float CloudPace = 0.05f;

    /// <summary>The time after which the shaders' clock starts again, because single precision would make it jerky.</summary>
    private const int ClockPeriodSeconds = 3600;

    /// <summary>The shortest distance in metres over which fog becomes opaque.</summary>
    private const float MinFogMetres = 0.01f;

    public static ViewValues ViewOf(Camera camera)
    {
        var values = Light(Scenes.Environment);
        values.ToClip = camera.View * camera.Projection;
        values.Eye = camera.Transform.Position;
        LightZone.ApplyAll(ref values, values.Eye);
        values.ToEye = new Vector4(-camera.Transform.Forward, camera.Orthographic ? 1 : 0);
        values.Focus = FocusHole.ValuesOf(camera);
        values.Shadows = new Vector4(Scenes.Environment.ShadowStrength, GlShadowBlocks.Size, 0, 0);
        // Fog and shadows belong to outdoor views: cameras without a sky have neither.
        if (camera.Clear != CameraClear.Sky)
        {
            values.Fog.W = 0;
            values.Shadows = default;
        }

        if (!camera.DrawsShadows)
            values.Shadows = default;
        return values;
    }

    /// <summary>The values for immediate drawing and overlays, which have neither fog nor shadows.</summary>
    public static ViewValues ViewOf(in Matrix4x4 toClip)
    {
        var values = Light(Scenes.Environment);
        values.ToClip = toClip;
        values.Fog.W = 0;
        return values;
    }

    /// <summary>The increase of the fog for each metre between the distances at which it begins and is opaque.</summary>
    public static float FogIncrease(float from, float to) => 1 / MathF.Max(to - from, MinFogMetres);

    private static ViewValues Light(SceneEnvironment environment)
    {
        var sun = DrawingModule.Current.Sun;
        var sunDirection = sun == null ? Vector3.Transform(Vector3.UnitZ, environment.SunRotation) : sun.Transform.Forward;
        Vector4 color = sun == null ? environment.SunColor * environment.SunStrength : sun.Color * (sun.Strength * environment.SunStrength);
        return new ViewValues
        {
            Time = (float)(Clock.Game % ClockPeriodSeconds),
            ToSun = new Vector4(-sunDirection, 0),
            SunLight = color,
            SkyLight = environment.AmbientSky,
            GroundLight = environment.AmbientGround,
            SkyTop = environment.SkyTop,
            SkyHorizon = environment.SkyHorizon,
            Fog = environment.FogTo > environment.FogFrom ? environment.FogColor.WithAlpha(1) : default(Color),
            FogRange = new Vector4(environment.FogFrom, FogIncrease(environment.FogFrom, environment.FogTo), 0, 0),
            ToClouds = Gpu.GetGlobalMatrix("_CloudCameraView") * Gpu.GetGlobalMatrix("_CloudCameraProjection"),
            Clouds = Clouds(),
        };
    }

    private static Vector4 Clouds()
    {
        if (Gpu.CloudTexture == null)
            return default;
        var distance = Clock.Game * Gpu.GetGlobalFloat("_CloudSpeed") * CloudPace;
        var direction = Gpu.GetGlobalVector("_CloudMovementDirection");
        // The texture repeats, so only the fraction counts. Larger offsets would lose precision.
        return new Vector4((float)(direction.X * distance % 1), (float)(direction.Y * distance % 1), Gpu.GetGlobalFloat("_CloudStrength"), 1);
    }
}
