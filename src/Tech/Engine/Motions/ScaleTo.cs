/*
 * Interpolates the physical's local scale between the value captured by Start and a target fixed
 * at construction.
 */
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Scales linearly to a target size.</summary>
public sealed class ScaleTo : Motion
{
    private readonly Vector3 _destination;
    private Vector3 _initial;

    public ScaleTo(Vector3 scale, float duration)
    {
        _destination = scale;
        _duration = duration;
    }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _initial = physical.LocalScale;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        // Computed from the captured scale, not the current one, so scale changes made elsewhere
        // in the meantime are overwritten.
        physical.LocalScale = GetVector3AtProgress(_initial, _destination, Progression);
    }
}
