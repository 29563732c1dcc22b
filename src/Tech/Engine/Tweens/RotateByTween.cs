using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Rotates by "amount", or by "x", "y" and "z", in full turns ("by") or in degrees ("add").</summary>
internal sealed class RotateByTween(Glidex tween) : TweenKind(tween)
{
    private Vector3 _amount;
    private Vector3 _applied;

    public override void Begin()
    {
        _amount = Arguments.Amount();
        if (Tween.method == "by")
            _amount *= 360;
        ApplySpeed(_amount.Length());
    }

    public override void Apply()
    {
        var now = Between(Vector3.Zero, _amount);
        Rotate(now - _applied);
        _applied = now;
    }
}
