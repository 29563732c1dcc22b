using GameEngine;

namespace Tech.Engine.Motions;

/// <summary>Turns about the physical's own right axis. Not used at present.</summary>
public sealed class RotateRight : Motion
{
    private readonly float _speed;

    /// <param name="speed">In degrees per second.</param>
    public RotateRight(float speed, float duration)
    {
        _speed = speed;
        _duration = duration;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        physical.Rotation *= Rotations.FromEuler(_speed * Clock.Delta, 0, 0);
    }
}
