using GameEngine;

namespace Tech.Engine;

/// <summary>The result of a raycast: the hit and the physical to which it belongs. The default value means that nothing was hit.</summary>
public struct RaycastResult
{
    public bool HitSomething { get; set; }

    /// <summary>The physical that owns the hit collider, or null.</summary>
    public Physical? Physical { get; set; }

    public RayHit HitInfo { get; set; }
}
