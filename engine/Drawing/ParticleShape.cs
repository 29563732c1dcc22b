namespace GameEngine;

/// <summary>Where particles start, and which way they fly.</summary>
public enum ParticleShape
{
    /// <summary>At the object, along its z axis.</summary>
    Point,

    /// <summary>From a disc of the shape's size, spreading by its angle about the z axis.</summary>
    Cone,

    /// <summary>From anywhere in a ball, outwards.</summary>
    Ball,

    /// <summary>From the upper half of a ball, outwards.</summary>
    HalfBall,

    /// <summary>From anywhere in a box, along the z axis.</summary>
    Box,

    /// <summary>From the rim of a disc, outwards in its plane.</summary>
    Circle,
}
