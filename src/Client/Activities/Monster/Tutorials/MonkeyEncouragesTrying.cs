/*
 * Counts attempts that leave the monster undefeated and, once they reach the limit in
 * MonsterActivitySettings, pauses the game for a line of comfort. Await counts, Begin speaks and
 * sets the Struggling flag, and End resumes the game. MonkeyOffersMonsterTutorial reads that flag
 * to decide whether to offer an explanation.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor comforts a child who has missed several throws in a row.</summary>
public sealed class MonkeyEncouragesTrying(UITutorialSpots tutorial, MonsterActivity activity) : MonsterBaseTutorial(tutorial, activity)
{
    private int _missesInARow;

    private bool IsDue => _missesInARow >= MonsterActivitySettings.NumberOfFailTimesBeforeMonkeyShowsUp;

    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var isSwiping = AnswerCategoryIsCompatibleWithSwipeInput(activity.ActivityData.AnswerCategory);
        var isFree = !tutorial.SequenceAny() && !tutorial.RunningSequence(typeof(MonkeyEncouragesTrying));
        return tutorial.AddIf(isSwiping && isFree, () => new MonkeyEncouragesTrying(tutorial, activity));
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        while (!IsDue)
        {
            // Without this wait, one answer would be counted again for as long as the state stays
            // AnswerAnswered.
            yield return WaitUntil(ActivityState.QuestionAsked);
            yield return WaitUntil(ActivityState.AnswerAnswered, CountAttempt);
        }
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        yield return PlayMonkeyTutorials(Script, [MonsterTutorSteps.ComfortLine]);
        SetStruggling(MonsterTutorSteps.Struggling, true);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }

    private void CountAttempt()
    {
        // A defeat ends the run: miss, miss, defeat, miss gives 1, 2, 0, 1.
        _missesInARow = Activity.ActiveEncounter!.IsMonsterDefeated ? 0 : _missesInARow + 1;
        // Suspending in the callback stops the game before it can move on; End resumes it.
        if (IsDue)
            SuspendActivity();
    }
}
