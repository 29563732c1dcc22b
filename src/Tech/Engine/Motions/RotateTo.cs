using System;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.Motions;

/// <summary>Rotates to given Euler angles. Each angle is interpolated directly, even if the other way round is shorter.</summary>
public sealed class RotateTo : Motion
{
    /// <summary>The direction of a half turn to a larger angle. A half turn to a smaller angle always decreases.</summary>
    public enum Operator
    {
        INCREMENT = 0,
        DECREMENT = 1,
    }

    private readonly Vector3 _destination;
    private readonly Operator _operator;
    private Vector3 _initial;

    public RotateTo(Vector3 rotation, float duration, Operator @operator = Operator.INCREMENT, Func<float, float>? easeFunc = null)
    {
        _destination = rotation;
        _duration = duration;
        _operator = @operator;
        _easeFunc = easeFunc;
    }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _initial = physical.Transform.Euler;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        physical.Rotation = Rotations.FromEuler(
            Angle(_initial.X, _destination.X), Angle(_initial.Y, _destination.Y), Angle(_initial.Z, _destination.Z));
    }

    private float Angle(float initial, float destination)
    {
        var turn = destination - initial;
        return initial + Progression * (turn == 180 && _operator == Operator.DECREMENT ? -turn : turn);
    }
}
