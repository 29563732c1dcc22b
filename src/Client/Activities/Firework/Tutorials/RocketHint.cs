using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.Activities.Firework.Physicals;
using Tech.Flow;

namespace Client.Activities.Firework.Tutorials;

/// <summary>Shows a child who hesitates which rocket carries the missing word.</summary>
public static class RocketHint
{
    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(FireworkActivity activity) =>
        activity.SetDependant(new HesitationHand(activity, () => IsWaitingForRocket(activity.Game), hand => PointAtAnswer(activity.Game, hand))
        {
            Delay = () => activity.HesitationSeconds,
        });

    public static Transient PointAt(Rocket rocket, TutorialHand hand)
    {
        var gesture = hand.Gesture(TutorialHand.GestureType.Tapping, rocket.PointAt, follow: true);
        // From below, the hand would hide the rocket's word.
        hand.SetRotation(TutorialHand.FromTheRight);
        return gesture;
    }

    private static bool IsWaitingForRocket(FireworkGame game) =>
        game.State == FireworkGame.GameState.WaitingForClozes
        && game.RocketManager.SelectedRockets.Count < game.SentenceData.ClozeIndexes.Length;

    /// <summary>Points at the rocket for the next gap. Returns null if there is none, or while the child listens to the words or thinks.</summary>
    private static Transient? PointAtAnswer(FireworkGame game, TutorialHand hand)
    {
        if (game.RocketManager.IsSayingWords || game.RocketManager.IsTimeToThink)
            return null;
        var answers = game.RocketManager.MakeCorrectRocketList(game.SentenceData.MakeCorrectAnswers());
        // The rockets fly to the gaps in the order of selection. If the one for the next gap is already selected, point at another with a missing word.
        var candidates = answers.Skip(game.RocketManager.SelectedRockets.Count).Concat(answers);
        if (candidates.FirstOrDefault(static rocket => !rocket.Selected) is not { } rocket)
            return null;
        var gesture = PointAt(rocket, hand);
        game.Activity.NoteAnswerShown(gesture);
        return gesture;
    }
}
