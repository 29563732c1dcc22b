using GameEngine;

namespace Tech.Engine.Motions;

/// <summary>Alternately hides and shows the physical, leaving it visible.</summary>
public sealed class Blink : Motion
{
    private readonly float _frequncy;
    private float _frequncyAccumulator;
    private bool _physicalActive;

    /// <param name="frequncy">Seconds from one change to the next.</param>
    public Blink(float duration, float frequncy)
    {
        _duration = duration;
        _frequncy = frequncy;
    }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _frequncyAccumulator = 0;
        _physicalActive = true;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        _frequncyAccumulator += Clock.Delta;
        if (_frequncyAccumulator < _frequncy)
            return;
        _frequncyAccumulator = 0;
        _physicalActive = !_physicalActive;
        physical.SetActive(_physicalActive);
    }

    public override bool IsDone(MotionPhysical physical)
    {
        if (!base.IsDone(physical))
            return false;
        physical.SetActive(true);
        return true;
    }
}
