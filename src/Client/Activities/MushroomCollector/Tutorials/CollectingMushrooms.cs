using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Screens;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at one mushroom after the other, while the classmates stand back.</summary>
public sealed class CollectingMushrooms(UITutorialSpots tutorial, MushroomActivity activity, int collectNum) : TutorialSequence(tutorial)
{
    private const float ReachMetres = 0.8f;

    /// <summary>The size of the spot on the bed compared with the other spots. It reaches beyond the outer ring of mushrooms.</summary>
    private const float BedSpotSize = 1.3f;

    protected override IEnumerator Await()
    {
        while (activity.MushroomActivityState != ActivityState.GardenBedsRevealed || Mushroom.Mushrooms.Count == 0)
            yield return null;
        MushroomBaseTutorial.DenyMoving(true);
    }

    protected override IEnumerator Begin()
    {
        activity.Collectors.IgnoreMushrooms(true);
        var growing = activity.NewTransient();
        GardenBed.OnSpawnMushroomsFinished += growing.Delete;
        growing.Deleted += _ => GardenBed.OnSpawnMushroomsFinished -= growing.Delete;
        yield return growing;

        var child = GameWorldRuntime.Player;
        var bed = PresentOptions.Instance!.CorrectBed;
        var middleOfBed = activity.NewSceneObject("Middle of the bed");
        middleOfBed.Transform.Position = bed.Position;
        Tutorial.RemoveAllSpots();
        Tutorial.AddSpot3D(child.SceneObject);
        Tutorial.AddSpot3D(bed.Signpost.TutorialSceneObject);
        Tutorial.AddSpot3D(middleOfBed, BedSpotSize);
        MushroomBaseTutorial.DenyMoving(false);
        Mushroom? last = null;
        for (var shown = 0; shown < collectNum && Mushroom.NearestTo(InFrontOf(child), except: last) is { } mushroom; shown++)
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

    /// <summary>A point between an actor and the camera. The mushrooms there are not hidden by the actor.</summary>
    private static Vector3 InFrontOf(Actor actor)
    {
        var toCamera = (GameCamera.GetMainCamera().Transform.Position - actor.Position) with { Y = 0 };
        return actor.Position + Vector3.Normalize(toCamera) * ReachMetres;
    }

    private IEnumerator PointUntilAnyIsTaken(Mushroom mushroom)
    {
        var gesture = RoundHint.PointAt(mushroom, Tutorial.Hand);
        Mushroom.MushroomsDeleted += gesture.Delete;
        gesture.Deleted += _ => Mushroom.MushroomsDeleted -= gesture.Delete;
        yield return gesture;
    }
}
