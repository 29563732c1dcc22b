using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using GameEngine;
using Tech.Flow;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>
/// Base of the steps that help a hesitating child. The hand shows the right answer. After the introduction, the tutor may first remind the child that she can
/// hear the title again.
/// </summary>
public abstract class TapToListen(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    /// <summary>The time after which a child who has neither answered nor heard the title again is reminded, in seconds.</summary>
    public const float PeriodTime = 10;

    /// <summary>
    /// The time to answer after which the hand comes even if the friend has just said the title. It is long enough to hear the title once more and think, but
    /// a child who only makes him repeat it needs help.
    /// </summary>
    private const float LongestThoughtSeconds = 9;

    /// <summary>The time to answer that the child always has after the friend has repeated the title.</summary>
    private const float ThinkingSeconds = 1.5f;

    protected const int TouchPictureLine = 2;
    protected const int ComfortLine = 7;

    private const int ReminderLine = 9;

    private Coroutine? _tapToListenCoro;
    private Transient? _hand;

    protected bool IsListenMode => Activity.GameMode == DrawingActivity.Mode.Listen;

    private bool IsAnswerAwaited => Activity.GameState == ActivityGameState.BotAnnounced;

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

    /// <summary>Starts to help the child. A title that is written on the easel needs no reminder to listen.</summary>
    /// <param name="isIntroduction">Whether the tutor is explaining the class with this painting.</param>
    protected void StartReminding(bool isIntroduction) => _tapToListenCoro = Tutorial.NewCoroutine(() => KeepReminding(isIntroduction));

    protected void StopReminding()
    {
        _tapToListenCoro?.Delete();
        _hand?.Delete();
    }

    /// <summary>A routine that suspends the class while the tutor, who must be on the screen already, speaks a line.</summary>
    /// <param name="subjects">What the tutor speaks about. It stays bright, because a child who does not understand him could not tell.</param>
    protected IEnumerator Interject(int line, params SceneObject[] subjects)
    {
        Tutorial.EnableOverlay();
        foreach (var subject in subjects)
            Tutorial.AddSpot3D(subject);
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();
        Tutorial.RemoveAllSpots();
    }

    /// <summary>Shows the hand on a painting until the child taps it.</summary>
    protected Transient PointAt(Easel easel)
    {
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, easel.Canvas.Position);
        easel.OnPreInteract += RemoveHand;
        hand.Deleted += _ => easel.OnPreInteract -= RemoveHand;
        return hand;

        void RemoveHand(Actor child) => hand.Delete();
    }

    private IEnumerator KeepReminding(bool isIntroduction)
    {
        while (true)
        {
            yield return WaitUntil(ActivityGameState.BotAnnounced);
            var painter = Activity.CurrentPainter!;
            // The reminder to listen would only delay the hand for a child who is new to the answers, or who needed help with the last painting.
            if (IsListenMode && !isIntroduction)
                yield return HelpToListen(painter);
            else
                yield return WaitForHesitation(painter);
            if (IsAnswerAwaited)
                yield return PointAtAnswer(painter);
        }
    }

    /// <summary>A routine that lets the child hear the title again. It ends when she has answered, or when she needs to be shown the answer.</summary>
    private IEnumerator HelpToListen(DrawingActivity.PainterData painter)
    {
        yield return WaitForListening(painter.Bot);
        if (!IsAnswerAwaited)
            yield break;
        var isListening = !painter.Bot.CanRepeatTitle;
        yield return isListening ? WaitForHesitation(painter) : RemindToListen(painter.Bot);
    }

    /// <summary>A routine that ends when the friend repeats the title, when the child answers, or when neither has happened for too long.</summary>
    private IEnumerator WaitForListening(DrawingStudentBot friend)
    {
        // Other taps must not delay the reminder. Otherwise a child who taps at random would never get it.
        var patience = Tutorial.NewTimerf(PeriodTime);
        while (!patience.IsDeleted && IsAnswerAwaited && friend.CanRepeatTitle)
            yield return null;
        patience.Delete();
    }

    /// <summary>
    /// A routine in which the tutor reminds the child to listen again, while the hand already shows the friend. It ends when the friend has repeated the title
    /// and the child has had time to think about it, when she answers, or when she has followed neither. The class is not suspended, so that her taps count at
    /// any time.
    /// </summary>
    private IEnumerator RemindToListen(DrawingStudentBot friend)
    {
        var reminder = _tapToListenCoro!.NewCoroutine(() => PlayMonkeyTutorials(Script, [ReminderLine], fadeBackground: false));
        _hand = PointAt(friend);
        yield return WaitForListening(friend);
        _hand.Delete();
        AbortMonkeyCurrentSpeech();
        if (!friend.CanRepeatTitle)
            yield return LetThink(friend);
        yield return reminder;
    }

    /// <summary>
    /// A routine that ends a moment after the friend has repeated the title, or when the child answers. If she makes him repeat it again during that moment,
    /// she gets no other one.
    /// </summary>
    private IEnumerator LetThink(DrawingStudentBot friend)
    {
        while (IsAnswerAwaited && !friend.CanRepeatTitle)
            yield return null;
        var thought = Tutorial.NewTimerf(ThinkingSeconds);
        while (IsAnswerAwaited && !thought.IsDeleted)
            yield return null;
        thought.Delete();
    }

    /// <summary>A routine that shows the right answer until the child gives one.</summary>
    private IEnumerator PointAtAnswer(DrawingActivity.PainterData painter)
    {
        var easel = painter.Easel.Layout;
        var answer = painter.PictureMatchesDescription ? easel.CorrectButton : easel.IncorrectButton;
        _hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, answer.SceneObject, follow: true);
        yield return WaitWhile(ActivityGameState.BotAnnounced);
        _hand.Delete();
    }

    /// <summary>
    /// A routine that ends when the child has answered, or has had time to think. The time begins again when the friend says the title, but not without limit.
    /// </summary>
    private IEnumerator WaitForHesitation(DrawingActivity.PainterData painter)
    {
        var thinkingSeconds = 0f;
        var totalSeconds = 0f;
        while (IsAnswerAwaited && thinkingSeconds < GlobalActivitySettings.HesitationSeconds && totalSeconds < LongestThoughtSeconds)
        {
            yield return null;
            if (!painter.Easel.Layout.PlayerThoughtBubbleParent.Active)
                continue;
            totalSeconds += Clock.Delta;
            thinkingSeconds = painter.Bot.CanRepeatTitle ? thinkingSeconds + Clock.Delta : 0;
        }

        if (thinkingSeconds < ThinkingSeconds)
            yield return LetThink(painter.Bot);
    }

    /// <summary>Shows the hand on the friend who says the title.</summary>
    private Transient PointAt(DrawingStudentBot friend) => Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, friend.SceneObject, follow: true);
}
