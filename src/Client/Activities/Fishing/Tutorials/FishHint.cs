using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Tech.Flow;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>Shows a child who hesitates which fish the pelican wants.</summary>
public static class FishHint
{
    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(FishingActivity activity) =>
        activity.SetDependant(new HesitationHand(activity, () => IsWaitingForTap(activity), hand => PointAtFish(activity, hand))
        {
            Delay = () => HasGuessedInVain(activity) ? 0 : GlobalActivitySettings.HesitationSeconds,
            // A tap that hits no fish must not delay the help for a child who can't read the pelican's word.
            IgnoresTaps = true,
        });

    /// <summary>Whether a fish can be tapped. While a rejected one flies back, the others have closed their bubbles.</summary>
    private static bool IsWaitingForTap(FishingActivity activity) =>
        activity is { FishingActivityState: FishingActivity.ActivityState.DoFishing, FishingControl.Bait: { HaveControl: true, FishOnHit: null } }
        && FishBase.FishListOnTheWayToPelican.Count == 0 && FishBase.FishListOnTheWayBack.Count == 0;

    /// <summary>Whether the child has caught several wrong fish. One who taps the next as soon as possible would never see the hand if it waited.</summary>
    private static bool HasGuessedInVain(FishingActivity activity) =>
        activity.WrongFishCount >= FishingActivitySettings.NumberOfFailTimesBeforeMonkeyShowsUp;

    /// <summary>Points at the right fish. Returns null if none is clearly visible.</summary>
    private static Transient? PointAtFish(FishingActivity activity, TutorialHand hand)
    {
        if (FishInView.FindNearestToMiddle(activity, isTutorThere: false) is not { } fish || !FishInView.IsClear(activity, fish, isTutorThere: false))
            return null;
        var gesture = FishInView.PointAt(fish, hand).DependsOn(fish);
        return gesture;
    }
}
