using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using GameEngine;
using Tech.Engine.Motions;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>A step without the tutor: all fish stand still while a hand shows the right one, and no other can be caught.</summary>
public sealed class PickingAFish(UITutorialSpots tutorial, FishingActivity fishingActivity, int round) : TutorialSequence(tutorial)
{
    private Pelican _currentPelican = null!;

    /// <summary>The bubble that <see cref="HighlightExpectedFish"/> has highlighted.</summary>
    private SceneObject? _expectedFish;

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

    /// <summary>Highlights the fish that the step will probably choose, while the tutor speaks of it.</summary>
    public void HighlightExpectedFish()
    {
        _expectedFish = FishInView.FindNearestToMiddle(fishingActivity, isTutorThere: true)?.Bubble?.SceneObject;
        if (_expectedFish.Exists())
            Tutorial.AddSpot3D(_expectedFish);
    }

    /// <summary>Highlights a fish and the pelican, and waits until the child has tapped that fish.</summary>
    public IEnumerator TappingOn(FishLearningObject fish)
    {
        if (_expectedFish.Exists())
            Tutorial.RemoveSpot3D(_expectedFish);
        Tutorial.AddSpot3D(fish.Bubble!.SceneObject);
        Tutorial.AddSpot3D(_currentPelican.Middle);
        var hand = FishInView.PointAt(fish, Tutorial.Hand);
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
        while (FishLearning == null || !FishInView.IsClear(fishingActivity, FishLearning, isTutorThere: true))
        {
            FishLearning = FishInView.FindNearestToMiddle(fishingActivity, isTutorThere: true);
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

    /// <summary>Whether the round has come, its pelican waits, and the camera has arrived.</summary>
    private bool IsDue()
    {
        if (round != fishingActivity.GameRound + 1 || fishingActivity.PelicanManager.CurrentPelican == null)
            return false;
        return Motion.Vector3Equal(fishingActivity.ActivityCamera!.Position, fishingActivity.AreaDetail.ActivityCamera!.Position);
    }
}
