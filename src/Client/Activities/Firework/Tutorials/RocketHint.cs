using System.Linq;
using System.Numerics;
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
            if (game.HadWrongAnswer)
                return 0;
            return isLedOn ? GlobalActivitySettings.RepeatedHesitationSeconds : GlobalActivitySettings.HesitationSeconds;
        }
    }

    /// <summary>Shows the hand at a rocket.</summary>
    public static Transient PointAt(Rocket rocket, TutorialHand hand)
    {
        var gesture = hand.Gesture(TutorialHand.GestureType.Tapping, rocket.PointAt, follow: true);
        // From below, the hand would hide the rocket's word.
        hand.SetRotation(new Vector3(0, 0, 90));
        return gesture;
    }

    private static bool IsWaitingForRocket(FireworkGame game) =>
        game.State == FireworkGame.GameState.WaitingForClozes
        && game.RocketManager.SelectedRockets.Count < game.SentenceData.ClozeIndexes.Length;

    /// <summary>Points at the rocket for the next gap. Returns null if there is none, or while the child listens to the words or thinks.</summary>
    /// <remarks>After a wrong launch, the hand does not wait for the words. A child who can't read would only guess again.</remarks>
    private static Transient? PointAtAnswer(FireworkGame game, TutorialHand hand)
    {
        var rockets = game.RocketManager;
        if (!game.HadWrongAnswer && (rockets.IsSayingWords || rockets.IsTimeToThink))
            return null;
        // The rockets fly to the gaps in the order of selection. A tap on a lit one for another gap puts it out.
        var answers = game.SentenceData.MakeCorrectAnswers();
        if (rockets.SelectedRockets.Where((rocket, gap) => rocket.Text != answers[gap]).FirstOrDefault() is { } misplaced)
            return PointAt(misplaced, hand);
        var next = answers[rockets.SelectedRockets.Count];
        if (rockets.StandingRockets.FirstOrDefault(rocket => !rocket.Selected && rocket.Text == next) is not { } answer)
            return null;
        return PointAt(answer, hand);
    }
}
