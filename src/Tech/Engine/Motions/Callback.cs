using System;

namespace Tech.Engine.Motions;

/// <summary>A motion that calls an action and ends immediately.</summary>
public sealed class Callback(Action<MotionPhysical> callback) : Motion
{
    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        callback(physical);
    }
}
