using System;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>Chooses a fish for the tutorial hand: one that the pelican wants, and whose picture the child can see and tap.</summary>
public static class FishInView
{
    /// <summary>The greatest distance from the middle of the lane at which a fish is chosen while the tutor stands beside it, in metres.</summary>
    private const float ReachBesideTutor = 2.5f;

    /// <summary>The strip at the left edge of the canvas in which the tutor stands, with room for half a bubble.</summary>
    private const float TutorStrip = 240;

    /// <summary>The strip at an edge of the canvas in which a bubble would be cut off.</summary>
    private const float EdgeStrip = 80;

    /// <summary>The distance from a bubble at which another fish or its bubble covers a part of its picture, in canvas units.</summary>
    private const float HidingDistance = 85;

    /// <summary>Returns the fish with the pelican's word that is nearest to the middle, or null if none is near enough.</summary>
    /// <param name="isTutorThere">Whether the tutor takes up a part of the picture.</param>
    public static FishLearningObject? FindNearestToMiddle(FishingActivity activity, bool isTutorThere)
    {
        var pelican = activity.PelicanManager.CurrentPelican!;
        FishLearningObject? found = null;
        var nearest = isTutorThere ? ReachBesideTutor : float.PositiveInfinity;
        foreach (var lane in activity.FishManager.Lanes)
        {
            foreach (var fish in lane.Fish)
            {
                var distance = Math.Abs(fish.Position.X);
                if (distance >= nearest || fish is not FishLearningObject { Bubble: not null } candidate || !pelican.IsCorrect(fish))
                    continue;
                found = candidate;
                nearest = distance;
            }
        }

        return found;
    }

    /// <summary>Shows a tapping hand at a fish's bubble.</summary>
    public static Transient PointAt(FishLearningObject fish, TutorialHand hand) =>
        hand.Gesture(TutorialHand.GestureType.Tapping, fish.Bubble!.PointAt, follow: true);

    /// <summary>Whether neither the tutor, nor the edge of the window, nor another fish hides the picture.</summary>
    public static bool IsClear(FishingActivity activity, FishLearningObject fish, bool isTutorThere)
    {
        if (fish.IsDeleted || fish.Bubble == null)
            return false;
        var canvas = GameCanvas.CanvasRectTransform.Rect;
        var bubble = GameCanvas.WorldToCanvas(fish.Bubble.Position);
        var leftStrip = isTutorThere ? TutorStrip : EdgeStrip;
        var isInside = bubble.X > canvas.X + leftStrip && bubble.X < canvas.Right - EdgeStrip;
        return isInside && CountOthers(activity, fish, bubble, HidingDistance) == 0;
    }

    /// <summary>Counts the other fish that are seen, with or without their bubbles, within a distance of a point of the canvas.</summary>
    private static int CountOthers(FishingActivity activity, FishLearningObject fish, Vector2 point, float distance)
    {
        var count = 0;
        foreach (var lane in activity.FishManager.Lanes)
        {
            foreach (var other in lane.Fish)
            {
                if (other != fish && (IsNear(other.Position) || (other is FishLearningObject { Bubble: { } bubble } && IsNear(bubble.Position))))
                    count++;
            }
        }

        return count;

        bool IsNear(Vector3 position) => Vector2.Distance(GameCanvas.WorldToCanvas(position), point) < distance;
    }
}
