using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.Activities.Firework.Physicals;
using Tech.Flow;

namespace Client.Activities.Firework.Tutorials;

/// <summary>Shows a child who hesitates which rocket carries the missing word.</summary>
public static class RocketHint
{
    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(FireworkActivity activity)
    {
        var game = activity.Game;
        var isLedOn = false;
        var hint = activity.SetDependant(new HesitationHand(activity, () => IsWaitingForRocket(game), hand => PointAtAnswer(game, hand))
        {
            Delay = FindDelay,
        });
        game.RocketManager.OnRocketTapped += _ =>
        {
            isLedOn = hint.IsPointing && IsWaitingForRocket(game);
            // A second tap on the same rocket would undo the first.
            if (hint.IsPointing)
                hint.Withdraw();
        };

        float FindDelay()
        {
            if (HasFailed(game))
                return 0;
            return isLedOn ? GlobalActivitySettings.RepeatedHesitationSeconds : activity.HesitationSeconds;
        }
    }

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

    /// <summary>Whether the child has launched a wrong rocket in this round. A child who can't read would only guess again if the hand waited.</summary>
    private static bool HasFailed(FireworkGame game) => game.FailedLaunches > 0;

    /// <summary>Points at the rocket for the next gap. Returns null if there is none, or while the child listens to the words or thinks.</summary>
    private static Transient? PointAtAnswer(FireworkGame game, TutorialHand hand)
    {
        if (!HasFailed(game) && (game.RocketManager.IsSayingWords || game.RocketManager.IsTimeToThink))
            return null;
        // The rockets fly to the gaps in the order of selection. If the one for the next gap is already lit, a tap puts it out, and the child can begin anew.
        var word = game.SentenceData.MakeCorrectAnswers()[game.RocketManager.SelectedRockets.Count];
        var candidates = game.RocketManager.StandingRockets.Where(rocket => rocket.Text == word);
        if (candidates.MinBy(static rocket => rocket.Selected) is not { } rocket)
            return null;
        var gesture = PointAt(rocket, hand);
        game.Activity.NoteAnswerShown(gesture);
        return gesture;
    }
}
