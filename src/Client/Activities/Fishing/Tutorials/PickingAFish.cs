using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Tech.Engine;
using Tech.Engine.Motions;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>A step without the tutor: all fish stand still while a hand shows the right one, and no other can be caught.</summary>
public sealed class PickingAFish(UITutorialSpots tutorial, FishingActivity fishingActivity, int round) : TutorialSequence(tutorial)
{
    /// <summary>The greatest distance from the middle of the lane at which a fish is chosen, in metres.</summary>
    private const float Reach = 2.5f;

    /// <summary>The strip at the left edge of the canvas in which the tutor stands, with room for half a bubble.</summary>
    private const float TutorStrip = 240;

    /// <summary>The strip at the right edge of the canvas in which a bubble would be cut off.</summary>
    private const float EdgeStrip = 80;

    /// <summary>The strip at the lower edge of the canvas in which the hand would be cut off if it pointed up.</summary>
    private const float HandStrip = 180;

    /// <summary>The distance from a bubble at which another fish covers a part of its picture, in canvas units.</summary>
    private const float HidingDistance = 85;

    /// <summary>The hand's rotation for a fish at the lower edge, in degrees. It then points from the right.</summary>
    private static readonly Vector3 FromTheRight = new(0, 0, 90);

    private Pelican _currentPelican = null!;

    /// <summary>The fish that the child is shown; null until one has been chosen.</summary>
    public FishLearningObject? FishLearning { get; private set; }

    private Bait Bait => fishingActivity.FishingControl.Bait;

    /// <summary>Pauses all fish, or lets them swim on.</summary>
    public void SetFishSuspend(bool suspend)
    {
        foreach (var fish in fishingActivity.FishManager.GetAllFish())
        {
            if (suspend)
                fish.PauseMotion();
            else
                fish.ResumeMotion();
        }
    }

    /// <summary>A routine that lasts until the child taps a fish.</summary>
    public IEnumerator TappingOn(FishLearningObject fish)
    {
        Tutorial.AddSpot3D(fish.Bubble!.SceneObject);
        Tutorial.AddSpot3D(_currentPelican.Middle);
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, fish.Bubble.PointAt, follow: true);
        Tutorial.Hand.SetRotation(IsAtLowerEdge(fish) ? FromTheRight : Vector3.Zero);
        Bait.OnFishTapped += EndWait;
        var restriction = Bait.Tutorial!;
        var baitNoFishes = restriction.BaitNoFishes;
        restriction.BaitNoFishes = false;
        restriction.BaitThisFishOnly = fish;
        yield return hand;
        Bait.OnFishTapped -= EndWait;
        restriction.BaitNoFishes = baitNoFishes;
        restriction.BaitThisFishOnly = null;
        Tutorial.Hand.SetRotation(Vector3.Zero);
        Tutorial.RemoveAllSpots();

        void EndWait(FishBase tapped)
        {
            if (tapped == fish)
                hand.Delete();
        }
    }

    protected override IEnumerator Await()
    {
        Bait.Tutorial = new Bait.TutorialData();
        while (!IsDue())
            yield return null;
        _currentPelican = fishingActivity.PelicanManager.CurrentPelican!;
        while (FishLearning == null || !IsInClearView(FishLearning) || IsHiddenByAnotherFish(FishLearning))
        {
            FishLearning = FindFish();
            if (FishLearning == null)
                yield return null;
            else
                yield return GeneralDelay;
        }

        SetFishSuspend(true);
    }

    protected override IEnumerator Begin()
    {
        Bait.HaveControl = true;
        yield return TappingOn(FishLearning!);
    }

    protected override IEnumerator End()
    {
        SetFishSuspend(false);
        Bait.Tutorial = null;
        yield break;
    }

    /// <summary>Whether the child can see and tap a fish. In a narrow window, one that swims outwards may be behind the tutor or outside by now.</summary>
    private static bool IsInClearView(FishLearningObject fish)
    {
        if (fish.IsDeleted || fish.Bubble == null)
            return false;
        var canvas = GameCanvas.CanvasRectTransform.Rect;
        var place = GameCanvas.WorldToCanvas(fish.Bubble.Position).X;
        return place > canvas.X + TutorStrip && place < canvas.Right - EdgeStrip;
    }

    private static bool IsAtLowerEdge(FishLearningObject fish) =>
        GameCanvas.WorldToCanvas(fish.Bubble!.Position).Y < GameCanvas.CanvasRectTransform.Rect.Y + HandStrip;

    /// <summary>Whether the round has come, its pelican waits, and the camera has arrived.</summary>
    private bool IsDue()
    {
        if (round != fishingActivity.GameRound + 1 || fishingActivity.PelicanManager.CurrentPelican == null)
            return false;
        return Motion.Vector3Equal(fishingActivity.ActivityCamera!.Position, fishingActivity.AreaDetail.ActivityCamera!.Position);
    }

    private bool IsHiddenByAnotherFish(FishLearningObject fish)
    {
        var bubble = GameCanvas.WorldToCanvas(fish.Bubble!.Position);
        return fishingActivity.FishManager.GetAllFish()
            .Any(other => other != fish && Vector2.Distance(GameCanvas.WorldToCanvas(other.Position), bubble) < HidingDistance);
    }

    /// <summary>Returns the right fish that is nearest to the middle, or null if there is none.</summary>
    private FishLearningObject? FindFish()
    {
        FishLearningObject? found = null;
        var nearest = Reach;
        foreach (var fish in fishingActivity.FishManager.GetAllFish())
        {
            var distance = Math.Abs(fish.Position.X);
            if (distance >= nearest || fish is not FishLearningObject { Bubble: not null } candidate || !_currentPelican.IsCorrect(fish))
                continue;
            found = candidate;
            nearest = distance;
        }

        return found;
    }
}
