using System.Collections;

namespace Client.Activities;

/// <summary>An empty wow moment for activities that end without a celebration.</summary>
public sealed class DummyWowMoment(ActivityMainLoop activity) : ActivityWowMoment(activity)
{
    protected override IEnumerator RunWowSequenceInternal()
    {
        yield break;
    }
}
