using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Inputs.Swipe.UI;
using Tech.Flow;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Shows a child who hesitates which answer is right, and how to throw it at the monster.</summary>
public static class ThrowHint
{
    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MonsterActivity activity) =>
        activity.SetDependant(new HesitationHand(activity, () => IsWaitingForThrow(activity), hand => ShowSwipe(activity, hand))
        {
            // Before the last try the hand comes at once. A child who throws without a pause would otherwise never see it.
            Delay = () => activity.CurrentMonsterStopPoint == MonsterActivity.LastStopPoint ? 0 : GlobalActivitySettings.HesitationSeconds,
        });

    private static bool IsWaitingForThrow(MonsterActivity activity) => activity.ActiveEncounter?.Input is SwipeInput { IsWaiting: true };

    private static Transient? ShowSwipe(MonsterActivity activity, TutorialHand hand)
    {
        var encounter = activity.ActiveEncounter!;
        var input = (SwipeInput)encounter.Input!;
        if (input.SwipeAnswers.Find(answer => encounter.Question.IsCorrect(answer)) is not { } answer)
            return null;
        var bubble = answer.Hint.HintContainerTransform.SceneObject;
        var gesture = hand.Gesture(TutorialHand.GestureType.Swipe, bubble, encounter.Monster.Middle, follow: true);
        return gesture;
    }
}
