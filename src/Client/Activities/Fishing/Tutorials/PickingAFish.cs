using System;
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Tech.Engine.Motions;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>A step without the tutor: all fish stand still while a hand shows the right one, and no other can be caught.</summary>
public sealed class PickingAFish(UITutorialSpots tutorial, FishingActivity fishingActivity, int round) : TutorialSequence(tutorial)
{
    /// <summary>The greatest distance of the fish from the middle of the lane, in metres.</summary>
    private const float Reach = 2.5f;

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

    /// <summary>Highlights a fish and the pelican, and waits until the child has tapped that fish.</summary>
    public IEnumerator TappingOn(FishLearningObject fish)
    {
        Tutorial.AddSpot3D(fish.Bubble!.SceneObject);
        Tutorial.AddSpot3D(_currentPelican.Middle);
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, fish.Bubble.PointAt, follow: true);
        Bait.OnFishTapped += EndWait;
        var restriction = Bait.Tutorial!;
        var baitNoFishes = restriction.BaitNoFishes;
        restriction.BaitNoFishes = false;
        restriction.BaitThisFishOnly = fish;
        yield return hand;
        Bait.OnFishTapped -= EndWait;
        restriction.BaitNoFishes = baitNoFishes;
        restriction.BaitThisFishOnly = null;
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
        while (!FindFish())
            yield return null;
        yield return GeneralDelay;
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

    /// <summary>Whether the round has come, its pelican waits, and the camera has arrived.</summary>
    private bool IsDue()
    {
        if (round != fishingActivity.GameRound + 1 || fishingActivity.PelicanManager.CurrentPelican == null)
            return false;
        return Motion.Vector3Equal(fishingActivity.ActivityCamera!.Position, fishingActivity.AreaDetail.ActivityCamera!.Position);
    }

    /// <summary>Chooses the right fish that is nearest to the middle. Returns whether there is one.</summary>
    private bool FindFish()
    {
        var nearest = Reach;
        foreach (var fish in fishingActivity.FishManager.GetAllFish())
        {
            var distance = Math.Abs(fish.Position.X);
            if (distance >= nearest || fish is not FishLearningObject { Bubble: not null } candidate || !_currentPelican.IsCorrect(fish))
                continue;
            FishLearning = candidate;
            nearest = distance;
        }

        return FishLearning != null;
    }
}
