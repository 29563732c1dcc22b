using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Screens;
using Tech.Flow;
using static Client.Activities.MushroomCollector.MushroomActivity;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at a mushroom if the child only watches the others pick.</summary>
/// <remarks>Often such a child has not chosen a bed in time, and does not know that it can still pick what is left.</remarks>
public static class PickHint
{
    /// <summary>The time without a touch after which the hand appears. It is short, because the others pick everything in a few seconds.</summary>
    private const float HesitationSeconds = 3;

    /// <summary>Creates the hint, which ends with the game.</summary>
    public static void Create(MushroomActivity activity)
    {
        var hand = activity.SetDependant(new HesitationHand(activity, () => IsWaitingForChild(activity), PointAtMushroom) { Seconds = HesitationSeconds });
        activity.MushroomCollected += (_, student) =>
        {
            if (student is Player)
                hand.Withdraw();
        };
    }

    /// <summary>Also true during the question: if the wait began only at the harvest, the others would have picked everything when it ends.</summary>
    private static bool IsWaitingForChild(MushroomActivity activity) =>
        activity.MushroomActivityState is ActivityState.AnswerChoicesAppeared or ActivityState.GardenBedsRevealed && !IsTutorBusy(activity);

    /// <summary>Whether the tutor is explaining something.</summary>
    /// <remarks>The game is suspended while he speaks. The hand would then stay where it is, although the camera moves.</remarks>
    public static bool IsTutorBusy(MushroomActivity activity) =>
        activity.ActivitySequence.Tutorial?.SequenceCurrent is not (null or MonkeySaysListenCarefully { HasBegun: false });

    private static Transient? PointAtMushroom(TutorialHand hand)
    {
        var child = GameWorldRuntime.Player;
        if (child.Controller.DenialOfMoving)
            return null;
        var mushroom = FindNearestVisible(child);
        return mushroom == null
            ? null
            : hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true).DependsOn(mushroom.Collected!);
    }

    /// <summary>The nearest mushroom that the child does not hide. Called in each frame while there is none.</summary>
    private static Mushroom? FindNearestVisible(Player child)
    {
        Mushroom? nearest = null;
        var least = float.MaxValue;
        foreach (var mushroom in Mushroom.Mushrooms)
        {
            var distance = Vector3.DistanceSquared(mushroom.Position, child.Position);
            if (distance >= least || child.Hides(mushroom.Position))
                continue;
            nearest = mushroom;
            least = distance;
        }

        return nearest;
    }
}
