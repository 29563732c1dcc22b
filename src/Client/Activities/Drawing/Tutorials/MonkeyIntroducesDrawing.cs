using System.Collections;
using Client.Activities.Common.UITutorial;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The step in which the tutor explains the art class, using the next painting as an example.</summary>
public sealed class MonkeyIntroducesDrawing(UITutorialSpots tutorial, DrawingActivity activity) : TapToListen(tutorial, activity)
{
    private const InGameFlags Done = InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing;
    private const int WelcomeLine = 1;
    private const int HeardTitleLine = 3;
    private const int JudgeHeardLine = 4;
    private const int AnsweredLine = 5;
    private const int PraiseLine = 6;
    private const int JudgeReadLine = 10;

    public static bool IsEligible => IsUnseen(Done);

    /// <summary>Whether the child has just heard the explanation. Then a tap cuts short what the tutor is saying.</summary>
    public bool IsRepetition { get; init; }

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
        if (IsRepetition)
            MonkeyTutorial.NewCoroutine(CutShortOnTap);
        yield return PlayMonkeyTutorials(Script, [WelcomeLine], fadeBackground: true, monkeyExits: false);
        Tutorial.DisableOverlay();
        ResumeActivity();
        yield return WaitUntil(ActivityGameState.BotPaintingBegan);
        var easel = Activity.CurrentPainter!.Easel;
        var painting = easel.Canvas.SceneObject;
        yield return Interject(TouchPictureLine, painting, DrawingActivity.Child.SceneObject);
        yield return LeadToEasel(easel);
        yield return WaitUntil(ActivityGameState.BotAnnounced);
        if (IsListenMode)
            yield return Interject(HeardTitleLine, painting);
        yield return Interject(IsListenMode ? JudgeHeardLine : JudgeReadLine, painting);
        StartReminding(isIntroduction: true);
        yield return WaitUntil(ActivityGameState.AnswerChosen);
        StopReminding();
        yield return Interject(AnsweredLine, painting);
        yield return WaitUntil(ActivityGameState.CorraReacted);
        Tutorial.AddSpot3D(painting);
        SuspendActivity();
        yield return MonkeySpeaks(Script, Activity.PlayerIsCorrect ? PraiseLine : ComfortLine);
        Tutorial.RemoveAllSpots();
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        AllowMoving(true);
        ResumeActivity();
        MarkSeen(Done);
        yield return base.End();
    }

    private IEnumerator CutShortOnTap()
    {
        while (true)
        {
            if (VelmontInput.GetMouseButtonDown(0))
                AbortMonkeyCurrentSpeech();
            yield return null;
        }
    }

    private IEnumerator LeadToEasel(Easel easel)
    {
        Tutorial.AddSpot3D(easel.Canvas.SceneObject);
        Tutorial.AddSpot3D(DrawingActivity.Child.SceneObject);
        AllowMoving(true);
        while (!easel.IsShowingPainting)
            yield return null;
        yield return PointUntilVisited(easel);
        Tutorial.RemoveAllSpots();
    }

    /// <summary>A routine that shows the hand on a painting until the child visits it. The hand returns if she does not get there.</summary>
    private IEnumerator PointUntilVisited(Easel easel)
    {
        Transient? hand = null;
        while (Activity.GameState != ActivityGameState.CameraZoomIn)
        {
            if (!Activity.IsChildAtOrOnWayToEasel && hand is null or { IsDeleted: true })
                hand = PointAt(easel);
            yield return null;
        }
    }
}
