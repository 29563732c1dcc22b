using System.Collections;
using Client.Activities;
using Client.Entities.ActivityLauncher;

namespace Tests.Support;

/// <summary>An activity that only counts frames until a test gives it a result.</summary>
public sealed class WaitingActivity(ActivitySequence sequence) : ActivityMainLoop(sequence)
{
    public int FramesRun { get; private set; }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        for (; Result == null; FramesRun++)
            yield return null;
        Completed = true;
    }
}
