using System.Numerics;

namespace GameEngine;

/// <summary>The light and air of a scene: what shines, from where, and how far one sees.</summary>
public sealed record SceneEnvironment
{
    /// <summary>What holds where no loaded scene states anything.</summary>
    public static SceneEnvironment Default { get; } = new();

    /// <summary>The ambient light on surfaces that look up.</summary>
    public Color AmbientSky { get; init; } = Color.FromHex("#B4C2D1");

    /// <summary>The ambient light on surfaces that look down.</summary>
    public Color AmbientGround { get; init; } = Color.FromHex("#B09F92");

    public Color SunColor { get; init; } = Color.FromHex("#FFF3D6");

    public float SunStrength { get; init; } = 0.36f;

    /// <summary>The sun shines along the z axis of this rotation.</summary>
    public Quaternion SunRotation { get; init; } = Rotations.FromEuler(52, 45, 0);

    /// <summary>The colour at the upper end of the sky.</summary>
    public Color SkyTop { get; init; } = Color.FromHex("#70BBF5");

    /// <summary>The colour of the sky above the ground.</summary>
    public Color SkyHorizon { get; init; } = Color.FromHex("#EDF6FB");

    public Color FogColor { get; init; } = Color.FromHex("#E0F0FA");

    /// <summary>How many metres away the fog begins.</summary>
    public float FogFrom { get; init; } = 30;

    /// <summary>How many metres away nothing but fog is seen. Not above <see cref="FogFrom"/>: there is no fog.</summary>
    public float FogTo { get; init; } = 300;
}
