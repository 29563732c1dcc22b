using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Tech.Flow;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>Base of the steps that remind a hesitating child how to hear the title again.</summary>
public abstract class TapToListen(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    /// <summary>The time without an answer or a tap after which the child is reminded, in seconds.</summary>
    public const float PeriodTime = 10;

    protected const int TouchPictureLine = 2;
    protected const int ComfortLine = 7;

    private const int ReminderLine = 9;

    private Coroutine? _tapToListenCoro;
    private Transient? _handAtFriend;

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

    /// <summary>Starts to remind the child, but only in the listening mode.</summary>
    protected void StartReminding(bool monkeyIsThere)
    {
        if (IsListenMode)
            _tapToListenCoro = Tutorial.NewCoroutine(() => KeepReminding(monkeyIsThere));
    }

    protected void StopReminding()
    {
        _tapToListenCoro?.Delete();
        _handAtFriend?.Delete();
    }

    /// <summary>A routine that suspends the class while the tutor, who must be on the screen already, speaks a line.</summary>
    protected IEnumerator Interject(int line)
    {
        Tutorial.EnableOverlay();
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();
        Tutorial.DisableOverlay();
    }

    /// <summary>Shows the hand on a painting until the child taps it.</summary>
    protected Transient PointAt(Easel easel)
    {
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, easel.Canvas.Position);
        Tutorial.Hand.LeadTapsTo(easel.Position, hand, easel);
        easel.OnPreInteract += RemoveHand;
        hand.Deleted += _ => easel.OnPreInteract -= RemoveHand;
        return hand;

        void RemoveHand(Actor child) => hand.Delete();
    }

    /// <summary>A routine that suspends the class while the tutor, who must not be on the screen, comes in, speaks a line and leaves.</summary>
    protected IEnumerator ComeAndSay(int line)
    {
        SuspendActivity();
        yield return PlayMonkeyTutorials(Script, [line]);
        ResumeActivity();
    }

    private IEnumerator KeepReminding(bool monkeyIsThere)
    {
        while (true)
        {
            yield return WaitUntil(ActivityGameState.BotAnnounced);
            var bot = Activity.CurrentPainter!.Bot;
            var patience = Tutorial.NewTimerf(PeriodTime);
            bot.OnClick += patience.Delete;
            while (!patience.IsDeleted && Activity.GameState == ActivityGameState.BotAnnounced)
                yield return null;
            bot.OnClick -= patience.Delete;
            patience.Delete();
            _handAtFriend?.Delete();
            if (!patience.TimedOut || Activity.GameState != ActivityGameState.BotAnnounced)
                continue;
            yield return monkeyIsThere ? Interject(ReminderLine) : ComeAndSay(ReminderLine);
            // The child may have answered in the middle of the reminder.
            if (Activity.GameState == ActivityGameState.BotAnnounced)
                _handAtFriend = PointAt(bot);
        }
    }

    /// <summary>Shows the hand on the friend who says the title, until the child taps anywhere.</summary>
    private Transient PointAt(DrawingStudentBot friend)
    {
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, friend);
        friend.OnClick += hand.Delete;
        hand.Deleted += _ => friend.OnClick -= hand.Delete;
        return hand;
    }
}
