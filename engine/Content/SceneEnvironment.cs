using System.Numerics;

namespace GameEngine;

/// <summary>The ambient light, sun, sky and fog of a scene.</summary>
public sealed record SceneEnvironment
{
    /// <summary>The environment used when neither the active scene nor any visible one defines one.</summary>
    public static SceneEnvironment Default { get; } = new();

    /// <summary>The ambient light on upward-facing surfaces.</summary>
    public Color AmbientSky { get; init; } = Color.FromHex("#ADB0B8");

    /// <summary>The ambient light on downward-facing surfaces.</summary>
    public Color AmbientGround { get; init; } = Color.FromHex("#C8B8AC");

    public Color SunColor { get; init; } = Color.FromHex("#FFF2DB");

    /// <summary>The brightness of the sun. By default sun and sky light add up to 1 on flat ground, which then has exactly its palette colour.</summary>
    public float SunStrength { get; init; } = 0.42f;

    /// <summary>The rotation of the sun, which shines along its z axis.</summary>
    public Quaternion SunRotation { get; init; } = Rotations.FromEuler(42, 30, 0);

    /// <summary>The fraction of sunlight that a shadow removes.</summary>
    public float ShadowStrength { get; init; } = 0.6f;

    /// <summary>The colour of the upper sky.</summary>
    public Color SkyTop { get; init; } = Color.FromHex("#70BBF5");

    /// <summary>The colour of the sky at the horizon.</summary>
    public Color SkyHorizon { get; init; } = Color.FromHex("#E4F3FC");

    public Color FogColor { get; init; } = Color.FromHex("#C6E4F8");

    /// <summary>The distance in metres at which the fog begins.</summary>
    public float FogFrom { get; init; } = 20;

    /// <summary>The distance in metres at which the fog is opaque. If it is not above <see cref="FogFrom"/>, there is no fog.</summary>
    public float FogTo { get; init; } = 250;
}
