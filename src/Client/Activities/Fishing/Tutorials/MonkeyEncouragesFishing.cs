using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>The step in which the tutor encourages a child who has caught wrong fish twice in a row.</summary>
public sealed class MonkeyEncouragesFishing(UITutorialSpots tutorial, FishingActivity activity) : FishingBaseTutorial(tutorial, activity)
{
    private const int EncouragingLine = 5;

    /// <summary>The wait after the last wrong fish was hooked, in which it reaches the pelican and is rejected, in milliseconds.</summary>
    private const int FlightMs = 3000;

    private int _failures;

    /// <summary>Queues the step unless another one is queued or it is running already.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, FishingActivity activity)
    {
        if (tutorial.SequenceAny() || tutorial.RunningSequence(typeof(MonkeyEncouragesFishing)))
            return false;
        tutorial.AddSequence(new MonkeyEncouragesFishing(tutorial, activity));
        return true;
    }

    public override void Cleanup()
    {
        FishPullImp.FishOnTapped -= CountFailures;
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        FishPullImp.FishOnTapped += CountFailures;
        yield return base.Await();
        while (_failures < FishingActivitySettings.NumberOfFailTimesBeforeMonkeyShowsUp)
            yield return null;
        yield return Activity.NewTimer(FlightMs);
        SuspendActivity();
        Bait.HaveControl = false;
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        SetStruggling(Struggling, true);
        yield return PlayMonkeyTutorials(Script, [EncouragingLine], fadeBackground: true, monkeyExits: true);
    }

    protected override IEnumerator End()
    {
        Bait.HaveControl = true;
        yield return base.End();
    }

    private void CountFailures(bool correct) => _failures = correct ? 0 : _failures + 1;
}
