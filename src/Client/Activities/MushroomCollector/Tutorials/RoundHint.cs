using System.Numerics;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Screens;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Activities.MushroomCollector.MushroomActivity;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at the right bed for a child who may not know that she has to choose one, and at a mushroom if she only watches the others pick.</summary>
/// <remarks>
/// Without the hand, a child who hesitates would sit on the ground for the rest of the round. It comes sooner after a question that she has missed or needed
/// the hand for and, in the first round, to a child who has never finished a game. Other games let a child who was shown an answer try the next one alone for
/// longer. Here the time to choose is too short for that, and she would only guess.
/// </remarks>
public static class RoundHint
{
    /// <summary>The time to try alone for a child who probably needs the hand.</summary>
    private const float TryAloneSeconds = PresentOptions.ChildChoosesSeconds / 2;

    /// <summary>The time to choose a bed alone for a child who has done so before. After that, she has 2 to 4 seconds to follow the hand.</summary>
    private const float ThinkSeconds = 3;

    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MushroomActivity activity)
    {
        // A child who reacts too slowly to the hand is shown the next bed without any delay. Otherwise she would miss every bed in the same way.
        var hasMissedShownBed = false;
        var hand = activity.SetDependant(new HesitationHand(activity, () => IsWaitingForChild(activity), Point)
        {
            Delay = () => activity.MushroomActivityState == ActivityState.AnswerChoicesAppeared ? FindTimeToChoose() : TryAloneSeconds,
            IgnoresTaps = true,
        });
        activity.CorrectBedIdentified += _ =>
        {
            hasMissedShownBed = !PresentOptions.Correct;
            hand.Withdraw();
            // While she is down, the others begin to pick. Once she stands, there is no time left to wait.
            if (!PresentOptions.Correct)
                hand.PointNow();
        };
        activity.MushroomCollected += (_, student) =>
        {
            if (student is Player)
                hand.Withdraw();
        };

        float FindTimeToChoose()
        {
            if (hasMissedShownBed)
                return 0;
            return ProbablyNeedsHand(activity) ? TryAloneSeconds : ThinkSeconds;
        }

        Transient? Point(TutorialHand pointing) => activity.MushroomActivityState == ActivityState.AnswerChoicesAppeared
            ? PointAtBed(pointing)
            : PointAtMushroom(pointing);
    }

    /// <summary>Shows the hand at a mushroom until somebody takes it.</summary>
    public static Transient PointAt(Mushroom mushroom, TutorialHand hand) =>
        hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true).DependsOn(mushroom.Collected!);

    private static bool IsWaitingForChild(MushroomActivity activity)
    {
        // While the game is being cleaned up, there is no question any more.
        if (PresentOptions.Instance is not { } question || IsTutorBusy(activity))
            return false;
        return activity.MushroomActivityState switch
        {
            ActivityState.AnswerChoicesAppeared => question.CanChildAnswer && !HasChosen(activity, question.CorrectGardenBedIndex),
            ActivityState.GardenBedsRevealed => true,
            _ => false,
        };
    }

    /// <summary>Whether the tutor is explaining something.</summary>
    /// <remarks>The game is suspended while he speaks. The hand would then stay where it is, although the camera moves.</remarks>
    private static bool IsTutorBusy(MushroomActivity activity) =>
        activity.ActivitySequence.Tutorial?.SequenceCurrent is not (null or MonkeySaysListenCarefully { HasBegun: false });

    private static bool ProbablyNeedsHand(MushroomActivity activity) => activity.RoundNumber == 0
        && Pellora.WorldService!.FlagStore.GetValue(InGameFlags.MushroomActivity_PlayCont, 0) == 0;

    /// <summary>Whether the child is in the right bed or on the way to it. One who probably needs no hand may also run to a wrong bed.</summary>
    private static bool HasChosen(MushroomActivity activity, int rightBed)
    {
        var child = GameWorldRuntime.Player;
        var place = child.IsMoving ? child.Controller.Agent.Destination : child.Position;
        var bed = GardenBed.GetGardenBedThatWeAreNextTo(place);
        return bed == rightBed || (child.IsMoving && bed != GardenBed.None && !ProbablyNeedsHand(activity));
    }

    private static Transient PointAtBed(TutorialHand hand)
    {
        var bed = PresentOptions.Instance!.CorrectBed.Position;
        var gesture = hand.Gesture(TutorialHand.GestureType.Tapping, bed);
        return gesture;
    }

    private static Transient? PointAtMushroom(TutorialHand hand)
    {
        var child = GameWorldRuntime.Player;
        // A child who is running in the right bed is picking.
        if (child.Controller.DenialOfMoving || (PresentOptions.Correct && child.IsMoving))
            return null;
        return FindNearestVisible(child) is { } mushroom ? PointAt(mushroom, hand) : null;
    }

    /// <summary>The nearest mushroom that the child does not hide. Called in each frame while there is none.</summary>
    private static Mushroom? FindNearestVisible(Player child)
    {
        Mushroom? nearest = null;
        var least = float.MaxValue;
        foreach (var mushroom in Mushroom.Mushrooms)
        {
            var distance = Vector3.DistanceSquared(mushroom.Position, child.Position);
            if (distance >= least || GameCamera.IsBehindPlayer(mushroom.Position))
                continue;
            nearest = mushroom;
            least = distance;
        }

        return nearest;
    }
}
