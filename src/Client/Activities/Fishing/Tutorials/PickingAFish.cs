using System.Collections;
using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>All fish stand still while a hand shows the right one, and no other can be caught.</summary>
public sealed class PickingAFish(UITutorialSpots tutorial, FishingActivity activity) : TutorialSequence(tutorial)
{
    /// <summary>Where the fish must be: further left, the tutor stands before it.</summary>
    private const float Leftmost = -1.2f;

    private const float Rightmost = 2.5f;

    public GenericFish FishLearning { get; private set; } = null!;

    private Bait Bait => activity.FishingControl.Bait;

    private Pelican Pelican => activity.PelicanManager.CurrentPelican!;

    protected override IEnumerator Await()
    {
        Bait.Tutorial = new Bait.TutorialData(null);
        FishLearning = activity.FishManager.GetAllFish().OfType<GenericFish>().First(Pelican.IsCorrect);
        FishLearning.SpeedUp();
        while (FishLearning.Position.X is < Leftmost or > Rightmost)
            yield return null;
        activity.FishManager.GetAllFish().ForEach(static fish => fish.PauseMotion());
    }

    protected override IEnumerator Begin()
    {
        Tutorial.AddSpot3D(FishLearning.Bubble!.SceneObject);
        var hand = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, FishLearning.Bubble.PointAt, follow: true);
        Bait.Tutorial = new Bait.TutorialData(FishLearning);
        Bait.OnFishTapped += Tapped;
        yield return hand;
        Bait.OnFishTapped -= Tapped;
        Tutorial.RemoveAllSpots();

        void Tapped(FishBase fish) => hand.Delete();
    }

    protected override IEnumerator End()
    {
        activity.FishManager.GetAllFish().ForEach(static fish => fish.ResumeMotion());

        // Until the bait has got there, the child could still change its mind.
        while (Bait.FishOnHit != null)
            yield return null;
        Bait.Tutorial = null;
    }
}
