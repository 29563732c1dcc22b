/*
 * Counts wrong answers in a row and interrupts the class with a comforting line at the second.
 * Await does the watching, with the reminders of TapToListen running beside it, and suspends the
 * class at its end; Begin speaks, and End resumes the class.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The step in which the tutor watches the child, and gives advice after two wrong answers in a row.</summary>
public sealed class MonkeyTracksDrawing(UITutorialSpots tutorial, DrawingActivity activity) : TapToListen(tutorial, activity)
{
    private const int FailuresBeforeAdvice = 2;

    public static bool TryAdd(UITutorialSpots tutorial, DrawingActivity activity)
    {
        if (tutorial.SequenceAny() || tutorial.RunningSequence(typeof(MonkeyTracksDrawing)))
            return false;
        tutorial.AddSequence(new MonkeyTracksDrawing(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        InstantiateMonkeyTutorial();
        StartReminding(isTutorThere: false);
        var failures = 0;
        while (failures < FailuresBeforeAdvice)
        {
            yield return WaitUntil(ActivityGameState.AnswerChosen);
            // A right answer clears the count: wrong, right, wrong, wrong gives 1, 0, 1, 2, and
            // the loop ends.
            failures = Activity.PlayerIsCorrect ? 0 : failures + 1;
            yield return WaitUntil(ActivityGameState.BotPaintingEnded);
        }

        StopReminding();
        yield return GeneralDelay;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return PlayMonkeyTutorials(Script, [ComfortLine]);
        // This flag makes MonkeyOffersDrawingTutorial.TryAdd decline, so the child is not offered
        // the introduction again.
        SetStruggling(Struggling, true);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
