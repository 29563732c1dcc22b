using System.Collections;
using Client.Activities.Common.UITutorial;
using static Client.Activities.Firework.FireworkActivity;

namespace Client.Activities.Firework.Tutorials;

/// <summary>The step in which the tutor comforts a child whose launches have failed several times in a row.</summary>
public sealed class MonkeyEncouragesFireworks(UITutorialSpots tutorial, FireworkActivity activity) : FireworkBaseTutorial(tutorial, activity)
{
    private const int EncouragingLine = 9;

    public static bool TryAdd(UITutorialSpots tutorial, FireworkActivity activity)
    {
        if (tutorial.SequenceAny() || tutorial.RunningSequence(typeof(MonkeyEncouragesFireworks)))
            return false;
        tutorial.AddSequence(new MonkeyEncouragesFireworks(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        var failures = 0;
        while (failures < FireworkActivitySettings.NumberOfFailTimesBeforeMonkeyShowsUp)
        {
            // The game may still be in the state of the launch that was counted last.
            yield return WaitWhile(ActivityState.RocketsFiredAndExploded);
            yield return WaitUntil(ActivityState.RocketsFiredAndExploded);
            failures = Activity.Game.IsRoundCompleted ? 0 : failures + 1;
        }

        yield return GeneralDelay;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        SetStruggling(Struggling, true);
        yield return PlayMonkeyTutorials(Script, [EncouragingLine]);
    }
}
