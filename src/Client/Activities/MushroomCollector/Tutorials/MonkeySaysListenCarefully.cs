using System.Collections;
using Client.Activities.Common.UITutorial;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>The step in which the tutor gives a hint after some wrong beds in a row.</summary>
public sealed class MonkeySaysListenCarefully(UITutorialSpots tutorial, MushroomActivity activity) : MushroomBaseTutorial(tutorial, activity)
{
    private const int ListenLine = 6;
    private const int ReadLine = 12;

    /// <summary>The time for the knocked-down child to reach the ground before the tutor suspends the activity.</summary>
    private const int SitDownFirstMs = 500;

    /// <summary>Whether the child has made enough mistakes, so that the tutor is about to speak.</summary>
    public bool HasBegun { get; private set; }

    public static bool TryAdd(UITutorialSpots tutorial, MushroomActivity activity)
    {
        if (tutorial.SequenceAny() || tutorial.RunningSequence(typeof(MonkeySaysListenCarefully)))
            return false;
        tutorial.AddSequence(new MonkeySaysListenCarefully(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        var failures = 0;
        while (failures < Settings.NumberOfFailTimesBeforeMonkeyShowsUp)
        {
            yield return WaitUntil(ActivityState.GardenBedsRevealed);
            failures = PresentOptions.Correct ? 0 : failures + 1;
            if (failures < Settings.NumberOfFailTimesBeforeMonkeyShowsUp)
                yield return WaitUntil(ActivityState.RoundEnded);
        }

        HasBegun = true;
        yield return SitDownFirstMs;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        SetStruggling(MonkeyOffersMushroomTutorial.Struggling, true);
        var line = Activity.ActivityData.LearningCategory == TrackedLearningCategory.ReadUnderstandWord ? ReadLine : ListenLine;
        yield return PlayMonkeyTutorials(Script, [line], fadeBackground: true, monkeyExits: true);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
