using GameEngine;

namespace Tech.Engine.Motions;

/// <summary>Alternately hides and shows the physical, leaving it visible. Not used at present.</summary>
public sealed class Blink : Motion
{
    private readonly float _interval;
    private float _elapsed;
    private bool _physicalActive;

    /// <param name="interval">Seconds from one change to the next.</param>
    public Blink(float duration, float interval)
    {
        _duration = duration;
        _interval = interval;
    }

    public override void Start(MotionPhysical physical)
    {
        base.Start(physical);
        _elapsed = 0;
        _physicalActive = true;
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        _elapsed += Clock.Delta;
        if (_elapsed < _interval)
            return;
        _elapsed = 0;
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
