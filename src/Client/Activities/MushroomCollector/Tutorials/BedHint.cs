using System;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Client.Screens;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Activities.MushroomCollector.MushroomActivity;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>
/// Points at the right bed for a child who chose a wrong one or none in the last round, who was shown the right one, or who has never finished a game.
/// </summary>
/// <remarks>Such a child may not know that she has to choose, and would otherwise sit on the ground in every round.</remarks>
public static class BedHint
{
    /// <summary>The time to look at the pictures before the hand appears. It leaves three of the four seconds in which the child has to choose.</summary>
    private const float LookFirstSeconds = 1;

    /// <summary>The time in which a child who was shown the last bed can try alone. It leaves two of the four seconds.</summary>
    private const float TryFirstSeconds = 2;

    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MushroomActivity activity)
    {
        PointAfter(LookFirstSeconds, activity, isNeeded: () => NeedsHelp(activity));
        PointAfter(TryFirstSeconds, activity, isNeeded: () => activity.WasRightBedShown);
    }

    private static void PointAfter(float seconds, MushroomActivity activity, Func<bool> isNeeded) =>
        activity.SetDependant(new HesitationHand(activity, () => isNeeded() && IsWaitingForChild(activity), hand => PointAtBed(activity, hand))
        {
            Seconds = seconds,
            IgnoresTaps = true,
        });

    private static bool IsWaitingForChild(MushroomActivity activity) =>
        activity.MushroomActivityState == ActivityState.AnswerChoicesAppeared
        && !PickHint.IsTutorBusy(activity)
        && !HasChosenRightBed(GameWorldRuntime.Player);

    private static bool HasChosenRightBed(Player child)
    {
        var place = child.IsMoving ? child.Controller.Agent.Destination : child.Position;
        return GardenBed.GetGardenBedThatWeAreNextTo(place) == PresentOptions.Instance!.CorrectGardenBedIndex;
    }

    private static bool NeedsHelp(MushroomActivity activity) => activity.RoundNumber > 0
        ? !PresentOptions.Correct
        : Pellora.WorldService!.FlagStore.GetValue(InGameFlags.MushroomActivity_PlayCont, 0) == 0;

    private static Transient PointAtBed(MushroomActivity activity, TutorialHand hand)
    {
        activity.IsAnswerShown = true;
        var bed = PresentOptions.Instance!.CorrectBed.Position;
        var gesture = hand.Gesture(TutorialHand.GestureType.Tapping, () => bed);
        hand.LeadTapsTo(bed, gesture);
        return gesture;
    }
}
