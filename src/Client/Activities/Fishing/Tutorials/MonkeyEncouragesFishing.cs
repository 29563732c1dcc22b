using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>The tutor helps a child who has caught wrong fish twice in a row.</summary>
public sealed class MonkeyEncouragesFishing(UITutorialSpots tutorial, FishingActivity activity) : FishingBaseTutorial(tutorial, activity)
{
    private const int EncouragingLine = 5;
    private const int FlightMs = 3000;

    private int _failures;

    public override void Cleanup()
    {
        FishBase.FishOnTapped -= Count;
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        FishBase.FishOnTapped += Count;
        yield return base.Await();
        while (_failures < FishingActivitySettings.NumberOfFailTimesBeforeMonkeyShowsUp)
            yield return null;
        FishBase.FishOnTapped -= Count;
        yield return Activity.NewTimer(FlightMs);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        IsStruggling = true;
        yield return PlayMonkeyTutorials(Script, [EncouragingLine]);
    }

    private void Count(bool correct) => _failures = correct ? 0 : _failures + 1;
}
