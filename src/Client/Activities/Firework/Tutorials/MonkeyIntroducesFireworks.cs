/*
 * Leads the child through one round by following the activity's states. Await holds until the
 * round begins and suspends the activity; Begin then plays the opening lines, explains the
 * question, guides a tap on each correct rocket and closes once the right answer is completed. The
 * activity is suspended while the tutor speaks and resumed in between, so that the game can reach
 * the next awaited state. End marks the step as seen.
 */
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.Firework.Physicals;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Activities.Firework.FireworkActivity;

namespace Client.Activities.Firework.Tutorials;

/// <summary>The step in which the tutor guides the child through a round. Only the rocket that the hand points at can be tapped.</summary>
public sealed class MonkeyIntroducesFireworks(UITutorialSpots tutorial, FireworkActivity activity) : FireworkBaseTutorial(tutorial, activity)
{
    private const InGameFlags Done = InGameFlags.FireworkActivity_PlayerHasCompleted_MonkeyIntroducesFireworks;
    private const int QuestionLine = 3;
    private const int SentenceLine = 4;
    private const int FirstRocketLine = 5;
    private const int ClosingLine = 8;
    private const int LookAtQuestionMs = 3000;
    private const int AfterTapMs = 100;

    private static readonly int[] Opening = [1, 2];
    private static readonly Vector3 FromTheRight = new(0, 0, 90);

    public static bool IsEligible => IsUnseen(Done);

    protected override bool HideCommonUI => false;

    private FireworkGame Game => Activity.Game;

    public static bool TryAdd(UITutorialSpots tutorial, FireworkActivity activity)
    {
        if (!ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyIntroducesFireworks(tutorial, activity));
        return true;
    }

    /// <summary>Highlights a rocket and the sentence, and waits until the child has tapped that rocket.</summary>
    public IEnumerator TappingOn(Rocket rocket)
    {
        var rockets = Game.RocketManager;
        Tutorial.AddSpot3D(rocket.Board);
        Tutorial.AddSpot3D(Game.WordBlock3DManager.SceneObject);
        var gesture = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, rocket.PointAt, follow: true);
        Tutorial.Hand.SetRotation(FromTheRight);
        // GuideTaps has already blocked all taps, so this is true there and the block returns
        // after the tap, while the tutor speaks. A caller that set no block gets false back.
        var wasTappingBlocked = rockets.TutorialTapNoRockets;
        rockets.TutorialTapThisRocketOnly = rocket;
        rockets.TutorialTapNoRockets = false;
        while (!rocket.Selected)
            yield return null;

        gesture.Delete();
        rockets.TutorialTapThisRocketOnly = null;
        rockets.TutorialTapNoRockets = wasTappingBlocked;
        Tutorial.Hand.SetRotation(Vector3.Zero);
        Tutorial.RemoveAllSpots();
    }

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        yield return WaitUntil(ActivityState.RoundBegan);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        yield return PlayMonkeyTutorials(Script, Opening, fadeBackground: true, monkeyExits: false);
        Tutorial.AddSpot3D(Game.Sign.Picture);
        ResumeActivity();
        yield return ExplainQuestion();
        yield return GuideTaps();
        yield return WaitUntil(ActivityState.RightAnswerCompleted);
        // Nothing later in this method resumes the activity; the inherited End does, once the
        // monkey has left.
        SuspendActivity();
        yield return MonkeySpeaks(Script, ClosingLine);
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        MarkSeen(Done);
        yield return base.End();
    }

    private IEnumerator Interrupt(int line)
    {
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();
    }

    private IEnumerator ExplainQuestion()
    {
        yield return WaitUntil(ActivityState.PictureRevealed);
        // Without speech text there is no question to explain. Only this routine ends; Begin goes
        // on to GuideTaps.
        if (Game.SentenceData.SpeechText == null)
            yield break;

        yield return Interrupt(QuestionLine);
        yield return WaitUntil(ActivityState.QuestionAsked);
        Tutorial.AddSpot3D(Game.SpeechBubble.Bub);
        SuspendActivity();
        yield return LookAtQuestionMs;
        Tutorial.RemoveAllSpots();
        ResumeActivity();
    }

    private IEnumerator GuideTaps()
    {
        var rockets = Game.RocketManager;
        // Set before the wait, so that no rocket can be tapped between the sentence appearing and
        // the first guided tap.
        rockets.TutorialTapNoRockets = true;
        yield return WaitUntil(ActivityState.SentenceInTheSkySet);
        yield return Interrupt(SentenceLine);
        foreach (var (count, rocket) in rockets.MakeCorrectRocketList(Game.SentenceData.MakeCorrectAnswers()).Index())
        {
            yield return TappingOn(rocket);
            yield return AfterTapMs;
            yield return Interrupt(FirstRocketLine + count);
        }

        // The last TappingOn put the block back, so it has to be lifted here or the rockets would
        // stay untappable.
        rockets.TutorialTapNoRockets = false;
    }
}
