using System.Collections;

namespace Client.Activities.Activities2D.MemoryMatch.Sequences;

/// <summary>The turns of a child that plays alone: nothing waits.</summary>
public sealed class MemoryMatchGameWorld(MemoryMatchActivity activity) : MemoryMatchClassroom(activity)
{
    protected override bool WaitsForFirstCard => false;

    public override IEnumerator WaitForTapToResume()
    {
        yield break;
    }
}
