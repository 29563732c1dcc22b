using System;
using System.Numerics;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals.ActorActivities;

/// <summary>Checks the distance of another actor in every frame, and raises events when it crosses one of two ranges.</summary>
public sealed class ActorRadar : Timer
{
    /// <summary>The timer's period, which has no effect, because the distance is checked in every frame.</summary>
    private const int PeriodMs = 24;

    private readonly Physical _owner;
    private readonly Physical _prospect;
    private readonly float _innerRange;
    private readonly float _outerRange;

    public ActorRadar(Physical owner, Physical prospect, float innerRange, float outterRange) : base(PeriodMs, onGoing: true)
    {
        _owner = owner;
        _prospect = prospect;
        _innerRange = innerRange;
        _outerRange = outterRange;
        DependsOn(owner);
    }

    public event Action? EnteredInnerRange;

    /// <summary>Raised on entering from outside, and on leaving the inner range.</summary>
    public event Action? EnteredOuterRange;

    /// <summary>Raised in every frame outside; the argument is true if the other actor has just left.</summary>
    public event Action<bool>? ExitedOuterRange;

    /// <summary>0 outside, 1 between the ranges, 2 inside.</summary>
    public int RangeLayer { get; private set; }

    public void Start()
    {
        Check();
        Tick -= Check;
        Tick += Check;
    }

    private void Check()
    {
        if (_prospect.IsDeleted)
            return;
        var distance = Vector3.Distance(_owner.Position, _prospect.Position);
        var before = RangeLayer;
        RangeLayer = LayerAt(distance);
        if (RangeLayer == 0)
            ExitedOuterRange?.Invoke(before != 0);
        else if (RangeLayer != before)
            (RangeLayer == 2 ? EnteredInnerRange : EnteredOuterRange)?.Invoke();
    }

    private int LayerAt(float distance)
    {
        if (distance <= _innerRange)
            return 2;
        return distance <= _outerRange ? 1 : 0;
    }
}
