using System.Numerics;

namespace GameEngine;

/// <summary>The light and air of a scene: what shines, from where, and how far one sees.</summary>
public sealed record SceneEnvironment
{
    /// <summary>What holds where no loaded scene states anything.</summary>
    public static SceneEnvironment Default { get; } = new();

    /// <summary>The ambient light on surfaces that look up.</summary>
    public Color AmbientSky { get; init; } = Color.FromHex("#ADB0B8");

    /// <summary>The ambient light on surfaces that look down.</summary>
    public Color AmbientGround { get; init; } = Color.FromHex("#B8ABA2");

    public Color SunColor { get; init; } = Color.FromHex("#FFF2DB");

    public float SunStrength { get; init; } = 0.5f;

    /// <summary>The sun shines along the z axis of this rotation.</summary>
    public Quaternion SunRotation { get; init; } = Rotations.FromEuler(52, 45, 0);

    /// <summary>How much of the sun is missing where something stands in its way.</summary>
    public float ShadowStrength { get; init; } = 1;

    /// <summary>The colour at the upper end of the sky.</summary>
    public Color SkyTop { get; init; } = Color.FromHex("#70BBF5");

    /// <summary>The colour of the sky above the ground.</summary>
    public Color SkyHorizon { get; init; } = Color.FromHex("#E4F3FC");

    public Color FogColor { get; init; } = Color.FromHex("#C6E4F8");

    /// <summary>How many metres away the fog begins.</summary>
    public float FogFrom { get; init; } = 20;

    /// <summary>How many metres away nothing but fog is seen. Not above <see cref="FogFrom"/>: there is no fog.</summary>
    public float FogTo { get; init; } = 250;
}
