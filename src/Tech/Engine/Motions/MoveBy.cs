using System;
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Moves by an offset from the physical's starting position. Not used at present.</summary>
public sealed class MoveBy(Vector3 moveBy, float duration, Func<float, float>? easeFunc = null) : MoveTo(default, duration, easeFunc)
{
    public override void Start(MotionPhysical physical)
    {
        Destination = physical.Position + moveBy;
        base.Start(physical);
    }
}
