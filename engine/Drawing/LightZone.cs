using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Changes the light and fog of the scene while the camera is inside a box. The changes fade in from the sides of the box.</summary>
public sealed class LightZone : Component
{
    /// <summary>The size of the box around the object, in metres. It is not rotated with the object.</summary>
    public Vector3 Size { get; set; } = new(10);

    /// <summary>The distance from a side of the box at which the changes are complete, in metres.</summary>
    public float FadeDistance { get; set; } = 4;

    /// <summary>The colour by which the light from the sun and the sky is multiplied.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The degrees by which the sun turns around the vertical axis.</summary>
    /// <remarks>It turns at once, in the middle of the fade, because the shadow map is redrawn whenever the sun turns.</remarks>
    public float SunTurn { get; set; }

    /// <summary>The colour of the fog. With alpha 0, the fog does not change.</summary>
    public Color FogColor { get; set; }

    /// <summary>The distance in metres at which the fog begins.</summary>
    public float FogFrom { get; set; } = SceneEnvironment.Default.FogFrom;

    /// <summary>The distance in metres at which the fog is opaque.</summary>
    public float FogTo { get; set; } = SceneEnvironment.Default.FogTo;

    /// <summary>The share of the fog's colour in a painted horizon, which otherwise has no fog.</summary>
    public float HorizonFog { get; set; }

    /// <summary>Applies all zones around the camera to the values of the scene.</summary>
    internal static void ApplyAll(ref ViewValues values, Vector3 eye)
    {
        var zones = DrawingModule.Current.LightZones;
        for (var i = 0; i < zones.Count; i++)
            zones[i].Apply(ref values, eye);
    }

    internal override void OnActivated() => DrawingModule.Current.LightZones.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.LightZones.Remove(this);

    private void Apply(ref ViewValues values, Vector3 eye)
    {
        var inside = Size / 2 - Vector3.Abs(eye - Transform.Position);
        var depth = MathF.Min(inside.X, MathF.Min(inside.Y, inside.Z));
        if (depth <= 0)
            return;
        var share = Math.Clamp(depth / MathF.Max(FadeDistance, 0.01f), 0, 1);
        var tint = Vector4.Lerp(Vector4.One, Tint, share);
        values.SunLight *= tint;
        values.SkyLight *= tint;
        values.GroundLight *= tint;
        if (SunTurn != 0 && share > 0.5f)
            values.ToSun = new Vector4(Vector3.Transform(values.ToSun.AsVector3(), Rotations.FromEuler(0, SunTurn, 0)), 0);
        if (FogColor.A <= 0)
            return;
        values.Fog = Vector4.Lerp(values.Fog, FogColor.WithAlpha(1), share);
        values.FogRange.X = float.Lerp(values.FogRange.X, FogFrom, share);
        values.FogRange.Y = float.Lerp(values.FogRange.Y, Atmosphere.FogIncrease(FogFrom, FogTo), share);
        values.FogRange.Z = float.Lerp(values.FogRange.Z, HorizonFog, share);
    }
}
