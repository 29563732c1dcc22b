using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Screens;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at one mushroom after the other, while the classmates stand back.</summary>
public sealed class CollectingMushrooms(UITutorialSpots tutorial, MushroomActivity activity, int collectNum) : TutorialSequence(tutorial)
{
    protected override IEnumerator Await()
    {
        yield return MushroomBaseTutorial.WaitUntil(activity, ActivityState.GardenBedsRevealed);
        MushroomBaseTutorial.HoldChild(true);
    }

    protected override IEnumerator Begin()
    {
        var child = GameWorldRuntime.Player;
        var bed = activity.PresentOptions.CorrectBed;
        activity.Collectors.IgnoreMushrooms(true);
        while (bed.IsSprouting)
            yield return null;

        Tutorial.RemoveAllSpots();
        Tutorial.AddSpot3D(child.SceneObject);
        Tutorial.AddSpot3D(bed.Signpost.TutorialSceneObject);
        MushroomBaseTutorial.HoldChild(false);
        for (var shown = 0; shown < collectNum && Mushroom.NearestTo(child.Position) is { } mushroom; shown++)
            yield return PointUntilAnyIsPicked(mushroom);
        Tutorial.RemoveAllSpots();
    }

    protected override IEnumerator End()
    {
        activity.Collectors.IgnoreMushrooms(false);
        yield break;
    }

    private IEnumerator PointUntilAnyIsPicked(Mushroom mushroom)
    {
        var gesture = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true);
        for (var before = Mushroom.Mushrooms.Count; Mushroom.Mushrooms.Count == before;)
            yield return null;
        gesture.Delete();
    }
}
