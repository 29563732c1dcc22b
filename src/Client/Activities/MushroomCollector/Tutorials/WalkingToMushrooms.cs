using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Screens;
using Tech.Engine;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Points at the right bed, and holds up the game until the child has tapped it and the player has walked there.</summary>
/// <param name="suspend">Stops the game, but not the tutorial.</param>
public sealed class WalkingToMushrooms(UITutorialSpots tutorial, MushroomActivity activity, Action suspend, Action resume) : TutorialSequence(tutorial)
{
    private const int ListenFirstMs = 1500;

    /// <summary>The greatest distance of a tap from the bed, in canvas units.</summary>
    private const float TapRadius = 120;

    /// <summary>A routine that runs the step in a round whose answers are already shown.</summary>
    public IEnumerator Guide()
    {
        yield return Begin();
        yield return End();
    }

    protected override IEnumerator Await()
    {
        yield return MushroomBaseTutorial.WaitUntil(activity, ActivityState.QuestionDisplayed);
        MushroomBaseTutorial.DenyMoving(true);
    }

    protected override IEnumerator Begin()
    {
        yield return ListenFirstMs;
        suspend();
        var presenter = PresentOptions.Instance!;
        var bed = presenter.CorrectBed;
        Tutorial.RemoveAllSpots();
        Tutorial.AddSpot3D(presenter.SquirrelPropBone);
        Tutorial.AddSpot3D(bed.Signpost.TutorialSceneObject);
        Tutorial.AddSpot(bed.Position);
        var gesture = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, bed.Position);
        while (!IsTapped(bed.Position))
            yield return null;

        // Suspending the game has also stopped the player, who has to walk while everything else waits.
        GameWorldRuntime.Player.Resume();
        gesture.Delete();
        yield return GameWorldRuntime.Player.Controller.WalkToWorldPointUninterruptible(bed.Position);
        Tutorial.RemoveAllSpots();
        resume();
        yield return MushroomBaseTutorial.WaitUntil(activity, ActivityState.GardenBedsRevealed);
    }

    protected override IEnumerator End()
    {
        MushroomBaseTutorial.DenyMoving(false);
        yield break;
    }

    private static bool IsTapped(Vector3 place) =>
        VelmontInput.GetMouseButtonDown(0)
        && Vector2.Distance(GameCanvas.ScreenToCanvas(VelmontInput.mousePosition), GameCanvas.WorldToCanvas(place)) < TapRadius;
}
