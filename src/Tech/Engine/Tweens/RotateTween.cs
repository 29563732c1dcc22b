using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Rotates to "rotation" in degrees, or to "x", "y" and "z".</summary>
internal sealed class RotateTween(Glidex tween) : TurningTween(tween)
{
    protected override Vector3? FindEnd(Vector3 start) => Arguments.Angles("rotation") ?? Arguments.Axes(start);
}
