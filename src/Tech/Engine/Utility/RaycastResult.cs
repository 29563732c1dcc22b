using GameEngine;

namespace Tech.Engine;

/// <summary>What a ray has found.</summary>
public struct RaycastResult
{
    public bool HitSomething { get; set; }

    /// <summary>Whoever owns what was hit, if anybody does.</summary>
    public Physical? Physical { get; set; }

    public RayHit HitInfo { get; set; }
}
