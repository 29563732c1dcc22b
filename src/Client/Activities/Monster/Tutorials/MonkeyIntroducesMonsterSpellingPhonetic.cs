/*
 * Supplies the lines and the guided swipe for runs whose answers are phonics. GuidedThrowTutorial
 * picks a correct phonic and calls BlockGrabbing before GuideThrow in each attempt. Here the whole
 * input is switched off while the tutor talks, and the hand then swipes a copy of the letters
 * towards the sign.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Inputs.Swipe;
using Client.Activities.Monster.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor explains a first round in which the child spells the word by throwing its phonics at the sign.</summary>
public sealed class MonkeyIntroducesMonsterSpellingPhonetic(UITutorialSpots tutorial, MonsterActivity activity)
    : GuidedThrowTutorial(tutorial, activity)
{
    private const InGameFlags Seen = InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterSpellingPhonetic;
    private const int ThrowLine = 14;

    public static bool Eligible => IsUnseen(Seen);

    protected override int OpeningLine => 12;

    protected override int MonsterLine => 13;

    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var fits = SpellingPhonetic(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory);
        return tutorial.AddIf(fits && ApplyTutorialForceSetting(Eligible), () => new MonkeyIntroducesMonsterSpellingPhonetic(tutorial, activity));
    }

    protected override void BlockGrabbing() => Input.Grabable = false;

    protected override IEnumerator GuideThrow(SwipeAnswer correctAnswer)
    {
        yield return MonkeySpeaks(Script, ThrowLine);
        // There is no yield between this line and InviteSwipe, so the child gets no frame in which
        // a different answer could be grabbed.
        Input.Grabable = true;
        ResumeActivity();

        var gesture = InviteSwipe(correctAnswer, Activity.SignHeader!.SceneObject, targetInCanvas: true);
        // The letters depend on the gesture, so they belong to this one demonstration and not to
        // the hand, which is reused in later attempts.
        var letter = gesture.SetDependant(PhonicsItem.Spawn(Activity, correctAnswer.PhonemeAnswer!.Symbol));
        letter.SetParent(Tutorial.Hand.SwipeObject, worldPositionStays: false);
        // The letters, parented to the swiped object, take the place of its picture.
        Tutorial.Hand.SwipeObjectImage.Enabled = false;
        yield return gesture;

        // The child finds the rest of the word alone.
        Input.SpecificGrabableAnswers.Clear();
    }

    protected override IEnumerator End()
    {
        MarkSeen(Seen);
        yield return base.End();
    }
}
