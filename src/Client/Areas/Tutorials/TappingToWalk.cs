using System.Collections;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Dialogue;
using Client.Screens;
using Client.UIs;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Taps on the trail of crumbs whenever the child stands still near the fountain, until it has walked away from there.</summary>
public sealed class TappingToWalk(UITutorialSpots tutorial) : OnceStep(tutorial, Done)
{
    public const float AreaRange = 8;

    private const InGameFlags Done = InGameFlags.WorldTutorial_DidTapToWalk;

    private Transient? _tapping;

    private static bool IsNearFountain => AreaManager.CurrentAreaIs(AreaNames.World)
        && Vector3.Distance(GameWorldRuntime.Player.Position, WorldAreaData.OnBoarding.FountainAreaCentre.Position) <= AreaRange;

    private static bool IsBusy => GameWorldRuntime.Player.IsMoving || ScreenManager.Count > 1 || DialogueManager.Instance is { DialogueInProgress: true };

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<TappingToWalk>(tutorial, Done))
            return false;
        tutorial.AddSequence(new TappingToWalk(tutorial));
        return true;
    }

    public override void Cleanup() => _tapping?.Delete();

    protected override IEnumerator Await()
    {
        while (!IsNearFountain)
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        while (IsNearFountain)
        {
            // The trail takes a moment to grow.
            for (var still = 0f; still < GeneralDelay && IsNearFountain; still = IsBusy ? 0 : still + Transient.DeltaTimeMS)
                yield return null;
            if (!IsNearFountain || BreadCrumbs.Instance?.VisibleCrumbs is not { Count: > 0 } crumbs)
                continue;
            TapOn(crumbs[crumbs.Count / 2].Position);
            while (!IsBusy && IsNearFountain)
                yield return null;
            _tapping!.Delete();
        }
    }

    private void TapOn(Vector3 place)
    {
        var circle = TappingCircle.Spawn(place, loop: true);
        var tapping = _tapping = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, circle.SceneObject, follow: true);
        tapping.SetDependant(circle);
        // A classmate in the way would catch the tap.
        LetClassmatesTakeTaps(false);
        // This step is frozen while the child is elsewhere, and can't take the hand away itself.
        AreaManager.Instance!.AreaExited += Left;
        tapping.Deleted += _ =>
        {
            AreaManager.Instance?.AreaExited -= Left;
            LetClassmatesTakeTaps(true);
        };

        void Left(Area area) => tapping.Delete();
    }

    private void LetClassmatesTakeTaps(bool take)
    {
        foreach (var classmate in ((Area)Tutorial.Scope).StudentManager.AllStudents)
        {
            if (!classmate.IsDeleted)
                classmate.IgnoreRaycast = !take;
        }
    }
}
