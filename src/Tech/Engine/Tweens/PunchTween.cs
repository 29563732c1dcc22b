using System.Numerics;

namespace Tech.Engine.Tweens;

/// <summary>Oscillates position, rotation or scale by "amount", or by "x", "y" and "z", and settles at the original value.</summary>
internal sealed class PunchTween(Glidex tween) : PositionTween(tween)
{
    private Vector3 _amount;
    private Vector3 _scale;
    private Vector3 _applied;

    public override void Begin()
    {
        _amount = Arguments.Amount();
        _scale = Transform.LocalScale;
    }

    public override void Apply()
    {
        var now = _amount * Glidex.punch(1, Tween.Percentage);
        switch (Tween.method)
        {
            case "position":
                Translate(now - _applied);
                FaceTarget();
                break;
            case "rotation":
                Rotate(now - _applied);
                break;
            default:
                Transform.LocalScale = _scale + now;
                break;
        }

        _applied = now;
    }
}
