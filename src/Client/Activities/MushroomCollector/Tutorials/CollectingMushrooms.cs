/*
 * Guides the child's picking in one round. Await holds the child still once the beds are revealed
 * and at least one mushroom exists. Begin keeps the classmates from picking, waits while the right
 * bed is still spawning, then lifts the ban on moving and leads the hand from mushroom to
 * mushroom. The ban and the collectors' ignoring also affect the game outside this step, so both
 * are undone here.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Screens;
using Tech.Flow;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at one mushroom after the other, while the classmates stand back.</summary>
public sealed class CollectingMushrooms(UITutorialSpots tutorial, MushroomActivity activity, int collectNum) : TutorialSequence(tutorial)
{
    protected override IEnumerator Await()
    {
        while (activity.MushroomActivityState != ActivityState.GardenBedsRevealed || Mushroom.Mushrooms.Count == 0)
            yield return null;
        MushroomBaseTutorial.DenyMoving(true);
    }

    protected override IEnumerator Begin()
    {
        activity.Collectors.IgnoreMushrooms(true);
        // If the child stood in a bed before the tutor had finished, they may all have come up already.
        if (PresentOptions.Instance!.CorrectBed.IsSpawning)
            yield return WaitForLastMushroom();

        var child = GameWorldRuntime.Player;
        Tutorial.RemoveAllSpots();
        Tutorial.AddSpot3D(child.SceneObject);
        Tutorial.AddSpot3D(PresentOptions.Instance.CorrectBed.Signpost.TutorialSceneObject);
        MushroomBaseTutorial.DenyMoving(false);
        Mushroom? last = null;
        // Stops after collectNum pointings, or earlier when no other mushroom is left. A pointing
        // ends when any mushroom goes, so its own target may still be standing; excluding it makes
        // the hand move on.
        for (var shown = 0; shown < collectNum && Mushroom.NearestTo(child.Position, except: last) is { } mushroom; shown++)
        {
            yield return PointUntilAnyIsTaken(mushroom);
            last = mushroom;
        }

        Tutorial.RemoveAllSpots();
        activity.Collectors.IgnoreMushrooms(false);
    }

    protected override IEnumerator End()
    {
        MushroomBaseTutorial.DenyMoving(false);
        yield break;
    }

    private Transient WaitForLastMushroom()
    {
        var growing = activity.NewTransient();
        GardenBed.OnSpawnMushroomsFinished += growing.Delete;
        // The event is static, so a handler left on it would outlast this wait.
        growing.Deleted += _ => GardenBed.OnSpawnMushroomsFinished -= growing.Delete;
        return growing;
    }

    private IEnumerator PointUntilAnyIsTaken(Mushroom mushroom)
    {
        var gesture = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, mushroom.SceneObject, follow: true);
        Mushroom.MushroomsDeleted += gesture.Delete;
        // Unsubscribes however the gesture ends, so that later deletions do not reach a finished
        // gesture.
        gesture.Deleted += _ => Mushroom.MushroomsDeleted -= gesture.Delete;
        yield return gesture;
    }
}
