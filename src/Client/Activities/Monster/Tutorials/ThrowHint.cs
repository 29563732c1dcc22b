using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Inputs.Swipe.UI;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Shows a child who has only tapped an answer, which says its word, how to throw the right one at the monster.</summary>
public sealed class ThrowHint
{
    private readonly MonsterActivity _activity;

    private ThrowHint(MonsterActivity activity) => _activity = activity;

    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MonsterActivity activity)
    {
        var hint = new ThrowHint(activity);
        activity.SetDependant(new HesitationHand(activity, hint.IsWaitingForThrow, hint.ShowSwipe));
    }

    private bool IsWaitingForThrow() => _activity.ActiveEncounter?.Input is SwipeInput { HasOnlyTapped: true };

    private Transient? ShowSwipe(TutorialHand hand)
    {
        var encounter = _activity.ActiveEncounter!;
        if (((SwipeInput)encounter.Input!).SwipeAnswers.Find(answer => encounter.Question.IsCorrect(answer)) is not { } answer)
            return null;
        var bubble = answer.Hint.HintContainerTransform.SceneObject;
        var gesture = hand.Gesture(TutorialHand.GestureType.Swipe, bubble, encounter.Monster.Middle, follow: true);
        var hasPicture = _activity.ActivityData.AnswerCategory == LearningCategory.Image;
        hand.SwipeObjectImage.Enabled = hasPicture;
        if (hasPicture)
            hand.SwipeObjectImage.Sprite = new Sprite(_activity.GetWordAssets(answer.CurriculumWord!).Texture!);
        return gesture;
    }
}
