using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Phase = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The tutor watches, and comes with advice after two wrong answers in a row.</summary>
public sealed class MonkeyTracksDrawing(UITutorialSpots tutorial, DrawingActivity activity) : TapToListen(tutorial, activity)
{
    private const int MostFails = 2;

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
        StartReminding(monkeyIsThere: false);
        for (var fails = 0; fails < MostFails;)
        {
            yield return WaitUntil(Phase.AnswerChosen);
            fails = Activity.PlayerIsCorrect ? 0 : fails + 1;
            yield return WaitUntil(Phase.BotPaintingEnded);
        }

        StopReminding();
        yield return GeneralDelay;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return PlayMonkeyTutorials(Script, [ComfortLine]);
        Pellora.WorldService!.FlagStore.Set(Struggling, TutorialPlayerStruggle);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
