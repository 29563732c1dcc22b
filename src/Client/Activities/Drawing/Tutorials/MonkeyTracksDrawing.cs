using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Tech.Flow;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The step in which the tutor helps a hesitating child, and gives advice after two wrong answers in a row.</summary>
public sealed class MonkeyTracksDrawing(UITutorialSpots tutorial, DrawingActivity activity) : TapToListen(tutorial, activity)
{
    private const int FailuresBeforeAdvice = 2;

    private Coroutine? _helpWithPaintings;

    /// <summary>Whether a finished painting waits for the child, who is neither on the way to it nor turning to it.</summary>
    private bool IsPaintingWaiting =>
        Activity is { GameState: ActivityGameState.BotPaintingBegan, IsChildAtOrOnWayToEasel: false, CurrentPainter.Easel.IsShowingPainting: true };

    public static bool TryAdd(UITutorialSpots tutorial, DrawingActivity activity)
    {
        if (tutorial.SequenceAny() || tutorial.RunningSequence(typeof(MonkeyTracksDrawing)))
            return false;
        tutorial.AddSequence(new MonkeyTracksDrawing(tutorial, activity));
        return true;
    }

    public override void Cleanup()
    {
        _helpWithPaintings?.Delete();
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        InstantiateMonkeyTutorial();
        StartReminding(isIntroduction: false);
        _helpWithPaintings = Tutorial.NewCoroutine(HelpWithPaintings);
        var failures = 0;
        while (failures < FailuresBeforeAdvice)
        {
            yield return WaitUntil(ActivityGameState.AnswerChosen);
            failures = Activity.PlayerIsCorrect ? 0 : failures + 1;
            yield return WaitUntil(ActivityGameState.BotPaintingEnded);
        }

        StopReminding();
        _helpWithPaintings.Delete();
        yield return GeneralDelay;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return PlayMonkeyTutorials(Script, [ComfortLine]);
        SetStruggling(Struggling, true);
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }

    /// <summary>A routine that tells a hesitating child to tap the finished painting, and points at it.</summary>
    private IEnumerator HelpWithPaintings()
    {
        while (true)
        {
            while (!IsPaintingWaiting)
                yield return null;
            yield return GlobalActivitySettings.HesitationSeconds;
            if (!IsPaintingWaiting)
                continue;
            var easel = Activity.CurrentPainter!.Easel;
            var hand = PointAt(easel);
            yield return TellToTap(easel);
            yield return hand;
        }
    }

    /// <summary>
    /// A routine in which the tutor tells the child to tap a painting. The class is not suspended, because the child may do so before he has finished.
    /// Then he leaves at once.
    /// </summary>
    private IEnumerator TellToTap(Easel easel)
    {
        easel.OnPreInteract += Interrupt;
        yield return PlayMonkeyTutorials(Script, [TouchPictureLine], fadeBackground: false);
        easel.OnPreInteract -= Interrupt;

        void Interrupt(Actor child) => AbortMonkeyCurrentSpeech();
    }
}
