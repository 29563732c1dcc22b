namespace GameEngine;

/// <summary>The shape from which particles are emitted. It determines their positions and directions.</summary>
public enum ParticleShape
{
    /// <summary>Particles start at the object, and move along its z axis.</summary>
    Point,

    /// <summary>Particles start on a disc, and spread by an angle about the z axis.</summary>
    Cone,

    /// <summary>Particles start anywhere in a ball, and move outwards.</summary>
    Ball,

    /// <summary>Particles start in the half of a ball where z is positive, and move outwards.</summary>
    HalfBall,

    /// <summary>Particles start anywhere in a box, and move along the z axis.</summary>
    Box,

    /// <summary>Particles start on a circle, and move outwards in its plane.</summary>
    Circle,
}
