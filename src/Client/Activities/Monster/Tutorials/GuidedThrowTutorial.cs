using System.Collections;
using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Inputs.Swipe;
using Client.Activities.Monster.Inputs.Swipe.UI;
using GameEngine;
using Tech.Flow;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Base of the introductions in which the hand shows the child how to throw the correct answer.</summary>
public abstract class GuidedThrowTutorial(UITutorialSpots tutorial, MonsterActivity activity) : MonsterBaseTutorial(tutorial, activity)
{
    private const int AfterQuestionMs = 100;

    private int? _closingLine;

    protected abstract int OpeningLine { get; }

    /// <summary>The line that is spoken while the monster and the creatures are highlighted.</summary>
    protected abstract int MonsterLine { get; }

    protected SwipeInput Input => (SwipeInput)Activity.ActiveEncounter!.Input!;

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntil(ActivityState.MonsterEntered, SuspendActivity);
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        yield return PlayMonkeyTutorials(Script, [OpeningLine], fadeBackground: true, monkeyExits: false);
        Tutorial.SpotMonsterAndCreatures(Activity);
        yield return MonsterTutorSteps.LookMs;
        yield return MonkeySpeaks(Script, MonsterLine);
        Tutorial.RemoveAllSpots();
        ResumeActivity();

        while (_closingLine == null)
            yield return GuideAttempt();

        yield return MonkeySpeaks(Script, _closingLine.Value);
        ResumeActivity();
        yield return MonkeyExits(fadeBackground: true);
    }

    /// <summary>Keeps the child from grabbing any answer while the tutor explains.</summary>
    protected abstract void BlockGrabbing();

    /// <summary>A routine that explains the throw, resumes the suspended game, and ends when the child has grabbed the answer.</summary>
    protected abstract IEnumerator GuideThrow(SwipeAnswer correctAnswer);

    /// <summary>Lets the child grab only one answer, and shows the hand swiping it towards a target.</summary>
    /// <returns>The gesture, which ends when the child grabs the answer.</returns>
    protected Transient InviteSwipe(SwipeAnswer answer, SceneObject target, bool targetInCanvas)
    {
        var input = Input;
        var gesture = Tutorial.Hand.Gesture(TutorialHand.GestureType.Swipe, GetBubble(answer), target, follow: true, targetInCanvas);
        input.SpecificGrabableAnswers.Add(answer);
        Tutorial.MakeMeOnTopOfEverything();
        input.OnInputGrabbed += gesture.Delete;
        gesture.Deleted += _ => input.OnInputGrabbed -= gesture.Delete;
        return gesture;
    }

    private static SceneObject GetBubble(SwipeAnswer answer) => answer.Hint.HintContainerTransform.SceneObject;

    private IEnumerator GuideAttempt()
    {
        yield return WaitUntil(ActivityState.QuestionAsked, BlockGrabbing);
        yield return AfterQuestionMs;

        // At a low frame rate the answers need longer to appear.
        while (Input.SwipeAnswers.Count == 0)
            yield return null;

        var question = Activity.ActiveEncounter!.Question;
        var correctAnswer = Input.SwipeAnswers.First(answer => question.IsCorrect(answer));
        Tutorial.AddSpot3D(GetBubble(correctAnswer));
        SuspendActivity();
        yield return GuideThrow(correctAnswer);

        Tutorial.RemoveAllSpots();
        yield return WaitUntil(ActivityState.AnswerAnswered, JudgeAttempt);
    }

    private void JudgeAttempt()
    {
        Input.SpecificGrabableAnswers.Clear();
        _closingLine = Activity.GetClosingLine();
        if (_closingLine != null)
            SuspendActivity();
    }
}
