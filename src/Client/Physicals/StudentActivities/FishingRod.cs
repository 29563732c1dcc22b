using System.Collections;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The rod of a classmate who fishes in the world. Its line hangs slack, and is taut while the child pulls.</summary>
public sealed class FishingRod(Scope scope) : Rod(scope)
{
    /// <summary>The end of the line in the water, as the child sees it.</summary>
    private static readonly Vector3 Cast = new(0, -1, 4);

    private FishRodString _string = new(scope);

    /// <summary>Casts the line.</summary>
    public void AddString()
    {
        // The master's line is a master too: each rod needs one of its own.
        _string = SetDependant((FishRodString)_string.CloneInstantiate());
        NewTimer(1, ongoing: true).Tick += () => _string.Render(StringAnchor, Transform.PointToWorld(Cast), FishRodString.Grey);
    }

    public override void Pull()
    {
        base.Pull();
        _string.BecomeStraight();
    }

    public override void Idle()
    {
        base.Idle();
        _string.BecomeCurve();
    }

    protected override IEnumerator LoadInternal()
    {
        yield return _string.Load();
        yield return base.LoadInternal();
    }
}
