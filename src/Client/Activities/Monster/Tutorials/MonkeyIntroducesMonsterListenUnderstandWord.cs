/*
 * Supplies the lines and the guided swipe for runs with a spoken question and a read or pictured
 * answer. GuidedThrowTutorial drives it: for each attempt it calls BlockGrabbing when the question
 * is asked, suspends the game, and then runs GuideThrow, which relies on the blocker made before.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Inputs.Swipe;
using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor explains a first round in which the child throws the picture of the word that it hears.</summary>
public sealed class MonkeyIntroducesMonsterListenUnderstandWord(UITutorialSpots tutorial, MonsterActivity activity)
    : GuidedThrowTutorial(tutorial, activity)
{
    private const InGameFlags Seen = InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterListenUnderstandWord;
    private const int ThrowLine = 11;

    /// <summary>
    /// Replaced at each attempt by BlockGrabbing, and owned by the input as its dependant.
    /// </summary>
    private SwipeAnswer? _blocker;

    public static bool Eligible => IsUnseen(Seen);

    protected override int OpeningLine => 9;

    protected override int MonsterLine => 10;

    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var fits = ListenUnderstandWord(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory);
        return tutorial.AddIf(fits && ApplyTutorialForceSetting(Eligible), () => new MonkeyIntroducesMonsterListenUnderstandWord(tutorial, activity));
    }

    // Only an answer that never appears may be grabbed, so all others are blocked.
    protected override void BlockGrabbing()
    {
        _blocker = Input.SetDependant(new SwipeAnswer(Activity));
        Input.SpecificGrabableAnswers.Add(_blocker);
    }

    protected override IEnumerator GuideThrow(SwipeAnswer correctAnswer)
    {
        yield return MonkeySpeaks(Script, ThrowLine);
        // GuideAttempt suspended the game, so it has to run again before the child can throw.
        ResumeActivity();

        var monster = Activity.ActiveEncounter!.Monster.Middle;
        var gesture = InviteSwipe(correctAnswer, monster, targetInCanvas: false);
        // Removed only after InviteSwipe has added the correct answer, because an empty list would
        // let the child grab any answer.
        Input.SpecificGrabableAnswers.Remove(_blocker!);
        Tutorial.AddSpot3D(monster);
        Tutorial.Hand.SwipeObjectImage.Enabled = true;
        Tutorial.Hand.SwipeObjectImage.Sprite = new Sprite(Activity.GetWordAssets(correctAnswer.CurriculumWord!).Texture!);
        // Waits until the child grabs the answer; GuideAttempt then removes the spots.
        yield return gesture;
    }

    protected override IEnumerator End()
    {
        MarkSeen(Seen);
        yield return base.End();
    }
}
