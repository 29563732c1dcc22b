/*
 * Interpolates the physical's position from where it stands at Start to Destination, so Start must
 * run before the first Update.
 */
using System;
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Moves to a world position.</summary>
public class MoveTo : Motion
{
    private Vector3 _initial;

    public MoveTo(Vector3 destination, float duration, Func<float, float>? easeFunc = null)
    {
        Destination = destination;
        _duration = duration;
        _easeFunc = easeFunc;
    }

    /// <summary>
    /// Settable so that a subclass can work out the target in its own Start, as MoveBy does.
    /// </summary>
    protected Vector3 Destination { get; set; }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _initial = physical.Position;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        physical.Position = GetVector3AtProgress(_initial, Destination, Progression);
    }
}
