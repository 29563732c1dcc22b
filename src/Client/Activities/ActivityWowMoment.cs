using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>The little celebration after a run in the world. It loads together with the activity.</summary>
public abstract class ActivityWowMoment(ActivityMainLoop activity) : Scope(keepScreenActive: false)
{
    public ActivityMainLoop Activity { get; } = activity;

    public Coroutine RunWowSequence() => NewCoroutine(RunWowSequenceInternal);

    public virtual IEnumerator Cleanup()
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
    }

    protected abstract IEnumerator RunWowSequenceInternal();
}
