/*
 * Forwards the scaling to the physical's scene object, so the returned transient belongs to that
 * object's tween.
 */
using System.Numerics;
using Tech.Engine;

/// <summary>Tweens for physicals.</summary>
public static class PhysicalGlidexUtility
{
    public static GlidexTransient ScaleTo(this Physical physical, Vector3 scale, float duration, Glidex.EaseType easeType) =>
        Glidex.ScaleTo(physical.SceneObject, scale, duration, easeType);
}
