using System;
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Moves to a position while oscillating vertically with the distance travelled along x. Not used at present.</summary>
public sealed class SwingTo : Motion
{
    private readonly Vector3 _destination;
    private readonly float _height;
    private Vector3 _initial;

    /// <param name="height">The height of the swing.</param>
    /// <param name="numberOfSwing">Not used; the distance determines the number of swings.</param>
    public SwingTo(Vector3 destination, float height, int numberOfSwing, float duration)
    {
        _destination = destination;
        _height = height;
        _duration = duration;
    }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _initial = physical.Position;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        var position = GetVector3AtProgress(_initial, _destination, Progression);
        position.Y += _height * MathF.Cos(position.X - _initial.X);
        physical.Position = position;
    }
}
