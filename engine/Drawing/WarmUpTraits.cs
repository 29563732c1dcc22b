using System;

namespace GameEngine;

/// <summary>The geometry and render state of a <see cref="WarmUpDraw"/>. Without any, it draws generated triangles with a depth test.</summary>
[Flags]
public enum WarmUpTraits
{
    None = 0,
    Rigid = 1 << 0,
    Skinned = 1 << 1,

    /// <summary>Has triangles that are too large for per-vertex fog, as terrain and walls have.</summary>
    Large = 1 << 2 | Rigid,

    Shadows = 1 << 3,
    CloudsAndFog = 1 << 4,
    NoDepthTest = 1 << 5,
    Glyphs = 1 << 6,
    Opaque = 1 << 7,
    WritesMask = 1 << 8,
    InsideMask = 1 << 9,

    /// <summary>Draws into a render texture with an alpha channel. Its pixel format differs from that of the window.</summary>
    OffScreen = 1 << 10,

    /// <summary>Draws the sky too.</summary>
    WithSky = 1 << 11,

    /// <summary>Has a hole around the camera's focus.</summary>
    HidesFocus = 1 << 12,

    /// <summary>Copies the window first, as image effects do.</summary>
    CopiesWindow = 1 << 13,
}
