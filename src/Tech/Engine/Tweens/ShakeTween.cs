using System.Numerics;
using Tech.General;

namespace Tech.Engine.Tweens;

/// <summary>Shakes position, rotation or scale by up to "amount", decaying to the original value.</summary>
internal sealed class ShakeTween(Glidex tween) : PlacedTween(tween)
{
    private Vector3 _amount;
    private Vector3 _position;
    private Quaternion _rotation;
    private Vector3 _scale;

    public override void Begin()
    {
        _amount = Arguments.Vector("amount") ?? Arguments.Axes(Vector3.Zero);
        _position = Position;
        _rotation = Place.Rotation;
        _scale = Place.LocalScale;
    }

    public override void Apply()
    {
        var left = 1 - Tween.Percentage;
        // Use the full amount for the first offset, so that every shake is visible.
        var offset = left == 1 ? _amount : left * new Vector3(Around(_amount.X), Around(_amount.Y), Around(_amount.Z));
        switch (Tween.method)
        {
            case "position":
                Position = _position;
                Translate(offset);
                Look();
                break;
            case "rotation":
                Place.Rotation = _rotation;
                Turn(offset);
                break;
            default:
                Place.LocalScale = _scale + offset;
                break;
        }
    }

    private static float Around(float amount) => Rand.NextFloat(-1, 1) * amount;
}
