using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The step in which the tutor explains the art class, using the next painting as an example.</summary>
public sealed class MonkeyIntroducesDrawing(UITutorialSpots tutorial, DrawingActivity activity) : TapToListen(tutorial, activity)
{
    private const InGameFlags Done = InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing;
    private const int WelcomeLine = 1;
    private const int TouchPictureLine = 2;
    private const int HeardTitleLine = 3;
    private const int JudgeHeardLine = 4;
    private const int AnsweredLine = 5;
    private const int PraiseLine = 6;
    private const int JudgeReadLine = 10;

    public static bool IsEligible => IsUnseen(Done);

    public static bool TryAdd(UITutorialSpots tutorial, DrawingActivity activity)
    {
        if (!ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyIntroducesDrawing(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntilClassHasBegun();
        SuspendActivity();
        AllowMoving(false);
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return PlayMonkeyTutorials(Script, [WelcomeLine], fadeBackground: true, monkeyExits: false);
        Tutorial.DisableOverlay();
        ResumeActivity();
        yield return WaitUntil(ActivityGameState.BotPaintingBegan);
        yield return SuspendAndSpeak(TouchPictureLine);
        yield return LeadToEasel(Activity.CurrentPainter!.Easel);
        yield return WaitUntil(ActivityGameState.BotAnnounced);
        if (IsListenMode)
            yield return Interject(HeardTitleLine);
        yield return Interject(IsListenMode ? JudgeHeardLine : JudgeReadLine);
        StartReminding(isTutorThere: true);
        yield return WaitUntil(ActivityGameState.AnswerChosen);
        // The child may answer during a reminder. The tutor has to end it before he can say anything else.
        AbortMonkeyCurrentSpeech();
        yield return new WaitUntil(() => !Activity.ActivitySequence.IsSuspended);
        StopReminding();
        yield return Interject(AnsweredLine);
        yield return WaitUntil(ActivityGameState.CorraReacted);
        yield return SuspendAndSpeak(Activity.PlayerIsCorrect ? PraiseLine : ComfortLine);
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        AllowMoving(true);
        ResumeActivity();
        MarkSeen(Done);
        yield return base.End();
    }

    /// <summary>A routine that shows the hand on a painting until the child sets out for it, and ends when she has arrived.</summary>
    private IEnumerator LeadToEasel(Easel easel)
    {
        Tutorial.AddSpot3D(easel.Canvas.SceneObject);
        Tutorial.AddSpot3D(DrawingActivity.Child.SceneObject);
        ResumeActivity();
        AllowMoving(true);
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, easel.Canvas.Position);
        easel.OnPreInteract += RemoveHand;
        yield return hand;
        easel.OnPreInteract -= RemoveHand;
        // The child may still move. Otherwise she could never try again if a classmate blocked her way.
        yield return WaitUntil(ActivityGameState.CameraZoomIn);
        Tutorial.RemoveAllSpots();

        void RemoveHand(Actor child) => hand.Delete();
    }
}
