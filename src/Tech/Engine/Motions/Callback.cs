using System;

namespace Tech.Engine.Motions;

/// <summary>Calls an action and is done.</summary>
public sealed class Callback(Action<MotionPhysical> callback) : Motion
{
    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        callback(physical);
    }
}
