using System.Numerics;
using Tech.General;

namespace Tech.Engine.Tweens;

/// <summary>Shakes position, rotation or scale by up to "amount", or "x", "y" and "z", and settles at the original value.</summary>
internal sealed class ShakeTween(Glidex tween) : PositionTween(tween)
{
    private Vector3 _amount;
    private Vector3 _position;
    private Quaternion _rotation;
    private Vector3 _scale;

    public override void Begin()
    {
        _amount = Arguments.Amount();
        _position = Position;
        _rotation = Transform.Rotation;
        _scale = Transform.LocalScale;
    }

    public override void Apply()
    {
        var strength = 1 - Tween.Percentage;
        // Use the full amount for the first offset, so that every shake is visible.
        var offset = strength == 1 ? _amount : strength * new Vector3(Jitter(_amount.X), Jitter(_amount.Y), Jitter(_amount.Z));
        switch (Tween.method)
        {
            case "position":
                if (strength == 1)
                {
                    Position = _position;
                    Translate(offset);
                }
                else
                {
                    Position = _position + offset;
                }

                FaceTarget();
                break;
            case "rotation":
                Transform.Rotation = _rotation;
                Rotate(offset);
                break;
            default:
                Transform.LocalScale = _scale + offset;
                break;
        }
    }

    private static float Jitter(float amount) => Rand.NextFloat(-1, 1) * amount;
}
