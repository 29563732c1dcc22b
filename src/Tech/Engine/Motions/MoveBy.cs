using System;
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Moves on from wherever the physical stands when it begins.</summary>
public sealed class MoveBy(Vector3 moveBy, float duration, Func<float, float>? easeFunc = null) : MoveTo(default, duration, easeFunc)
{
    public override void Start(MotionPhysical physical)
    {
        Destination = physical.Position + moveBy;
        base.Start(physical);
    }
}
