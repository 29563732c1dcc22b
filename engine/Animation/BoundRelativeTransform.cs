using System.Numerics;

namespace GameEngine;

/// <summary>An animated offset, rotation or scale that is applied on top of an object's own transform.</summary>
/// <remarks>If other code moves the object, the animation moves with it.</remarks>
internal sealed class BoundRelativeTransform(Transform transform, string property) : BoundValue
{
    private Vector4 _found;
    private Vector4 _change = Neutral(property);
    private Vector4 _whole;
    private bool _isKnown;

    public override bool Exists => transform.Exists();

    protected override Vector4 Value
    {
        get => _isKnown && Whole == _whole ? _change : Neutral(property);
        set
        {
            if (!_isKnown || Whole != _whole)
                _found = Whole;
            _isKnown = true;
            _change = value;
            Whole = property switch
            {
                AnimatedValue.Offset => _found + value,
                AnimatedValue.Stretch => _found * value,
                _ => AsVector(AsRotation(_found) * AsRotation(value)),
            };
            _whole = Whole;
        }
    }

    private Vector4 Whole
    {
        get => property switch
        {
            AnimatedValue.Offset => new Vector4(transform.LocalPosition, 0),
            AnimatedValue.Stretch => new Vector4(transform.LocalScale, 0),
            _ => AsVector(transform.LocalRotation),
        };
        set
        {
            var place = new Vector3(value.X, value.Y, value.Z);
            if (property == AnimatedValue.Offset)
                transform.LocalPosition = place;
            else if (property == AnimatedValue.Stretch)
                transform.LocalScale = place;
            else
                transform.LocalRotation = AsRotation(value);
        }
    }

    private static Vector4 Neutral(string property) => property switch
    {
        AnimatedValue.Offset => Vector4.Zero,
        AnimatedValue.Stretch => new Vector4(1, 1, 1, 0),
        _ => Vector4.UnitW,
    };

    private static Vector4 AsVector(Quaternion turn) => new(turn.X, turn.Y, turn.Z, turn.W);

    private static Quaternion AsRotation(Vector4 turn) => new(turn.X, turn.Y, turn.Z, turn.W);
}
