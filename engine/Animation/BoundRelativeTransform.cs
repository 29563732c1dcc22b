/*
 * Combines an animated change with the transform's own value, and keeps the two apart so that a
 * new change replaces the last one instead of adding to it. The setter compares the transform with
 * what it last wrote; if they differ, the present transform becomes the new own value. The getter
 * makes the same comparison, and reports a neutral change after such a move.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated offset, rotation or scale that is relative to an object's own transform.</summary>
/// <remarks>Other code may still move the object: the animation is then relative to the new transform.</remarks>
internal sealed class BoundRelativeTransform(Transform transform, string property) : BoundValue
{
    private Vector4 _ownValue;
    private Vector4 _animatedChange = Neutral(property);
    private Vector4 _lastWritten;
    private bool _hasWritten;

    public override bool Exists => transform.Exists();

    protected override Vector4 Value
    {
        get => _hasWritten && TransformValue == _lastWritten ? _animatedChange : Neutral(property);
        set
        {
            // With an own X of 5, offsets 2 and then 3 give 7 and 8; if other code sets X to 10 in
            // between, offset 3 gives 13.
            if (!_hasWritten || TransformValue != _lastWritten)
                _ownValue = TransformValue;
            _hasWritten = true;
            _animatedChange = value;
            TransformValue = property switch
            {
                AnimatedValue.Offset => _ownValue + value,
                AnimatedValue.Stretch => _ownValue * value,
                _ => (_ownValue.AsQuaternion() * value.AsQuaternion()).AsVector4(),
            };
            // Read back because the transform drops the W of vectors, and later comparisons use
            // the value as it is read.
            _lastWritten = TransformValue;
        }
    }

    private Vector4 TransformValue
    {
        get => property switch
        {
            AnimatedValue.Offset => new Vector4(transform.LocalPosition, 0),
            AnimatedValue.Stretch => new Vector4(transform.LocalScale, 0),
            _ => transform.LocalRotation.AsVector4(),
        };
        set
        {
            var vector = value.AsVector3();
            if (property == AnimatedValue.Offset)
                transform.LocalPosition = vector;
            else if (property == AnimatedValue.Stretch)
                transform.LocalScale = vector;
            else
                transform.LocalRotation = value.AsQuaternion();
        }
    }

    private static Vector4 Neutral(string property) => property switch
    {
        AnimatedValue.Offset => Vector4.Zero,
        AnimatedValue.Stretch => new Vector4(1, 1, 1, 0),
        _ => Vector4.UnitW,
    };
}
