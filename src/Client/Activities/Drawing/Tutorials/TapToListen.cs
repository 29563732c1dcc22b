using System.Collections;
using Client.Activities.Common.UITutorial;
using Tech.Flow;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>Base of the steps in which the tutor reminds a child who does not answer that she can hear the title again.</summary>
public abstract class TapToListen(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    /// <summary>The time after which a child who has neither answered nor tapped the classmate is reminded, in seconds.</summary>
    public const float PeriodTime = 10;

    protected const int ComfortLine = 7;

    private const int ReminderLine = 9;

    private Coroutine? _tapToListenCoro;

    protected bool IsListenMode => Activity.GameMode == DrawingActivity.Mode.Listen;

    public override void Cleanup()
    {
        StopReminding();
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return LoadScript(Assets.Common.Data.ArtClassMonkeyScript);
    }

    /// <summary>Starts to remind the child. This does nothing in the reading mode, in which the title is written on the easel.</summary>
    /// <param name="isTutorThere">Whether the tutor is on the screen already, and stays there.</param>
    protected void StartReminding(bool isTutorThere)
    {
        if (IsListenMode)
            _tapToListenCoro = Tutorial.NewCoroutine(() => KeepReminding(isTutorThere));
    }

    protected void StopReminding() => _tapToListenCoro?.Delete();

    /// <summary>A routine that darkens and suspends the class, and lets the tutor speak a line. He must be on the screen already.</summary>
    protected IEnumerator SuspendAndSpeak(int line)
    {
        Tutorial.EnableOverlay();
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
    }

    /// <summary>A routine that suspends the class only while the tutor speaks a line.</summary>
    protected IEnumerator Interject(int line)
    {
        yield return SuspendAndSpeak(line);
        ResumeActivity();
        Tutorial.DisableOverlay();
    }

    private IEnumerator KeepReminding(bool isTutorThere)
    {
        while (true)
        {
            yield return WaitUntil(ActivityGameState.BotAnnounced);
            var classmate = Activity.CurrentPainter!.Bot;
            var patience = Tutorial.NewTimerf(PeriodTime);
            classmate.OnClick += patience.Delete;
            while (!patience.IsDeleted && Activity.GameState == ActivityGameState.BotAnnounced)
                yield return null;
            classmate.OnClick -= patience.Delete;
            patience.Delete();
            if (patience.TimedOut && Activity.GameState == ActivityGameState.BotAnnounced)
                yield return isTutorThere ? Interject(ReminderLine) : ComeAndRemind();
        }
    }

    private IEnumerator ComeAndRemind()
    {
        SuspendActivity();
        yield return PlayMonkeyTutorials(Script, [ReminderLine]);
        ResumeActivity();
    }
}
