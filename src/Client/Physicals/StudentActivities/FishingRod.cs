using System.Collections;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The fishing rod of a classmate in the world. Its line is slack, and taut while the student pulls.</summary>
public sealed class FishingRod(Scope scope) : Rod(scope)
{
    /// <summary>The end of the line in the water, relative to the rod.</summary>
    private static readonly Vector3 Cast = new(0, -1, 4);

    private FishRodString _string = new(scope);

    /// <summary>Casts the line.</summary>
    public void AddString()
    {
        // The line of the master rod is a master too, so each rod needs a clone of it.
        _string = SetDependant(_string.Clone());
        NewService().Tick += () => _string.Render(StringAnchor, Transform.PointToWorld(Cast), FishRodString.Grey);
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
