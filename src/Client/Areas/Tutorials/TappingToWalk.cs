/*
 * Leads the player away from the fountain by tapping a hand on the breadcrumb trail. Await holds
 * the step until the player is in the world and near the fountain; Begin then shows the hand,
 * binds the events and loops until the player is out of range. Walking, holding, dialogues and
 * covering screens remove the hand through DismissHand, and their end brings it back through
 * CreateTapping. What Begin sets up hangs on _run, whose deletion undoes it, so new handlers
 * belong there too.
 */
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Dialogue;
using Client.Physicals;
using Client.Screens;
using Client.UIs;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows a tapping hand on the trail while the player is near the fountain, until the player has walked away from there.</summary>
public sealed class TappingToWalk(UITutorialSpots tutorial) : OnceStep(tutorial, Done)
{
    /// <summary>The radius around the fountain, in metres.</summary>
    public const float AreaRange = 8;

    private const InGameFlags Done = InGameFlags.WorldTutorial_DidTapToWalk;
    private const int FewestSettledCrumbs = 3;

    // Exists while Begin runs. Its deletion reverts everything that the step has set up.
    private Transient? _run;
    private TappingCircle? _tappingCircle;
    private Transient? _tapping;
    private Transient? _journey;
    private Transient? _holdingTap;
    private bool _isPaused;

    private static bool IsNearFountain =>
        Vector3.Distance(GameWorldRuntime.Player.Position, WorldAreaData.OnBoarding.FountainAreaCentre.Position) <= AreaRange;

    private Area World => (Area)Tutorial.Scope;

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!WrenfoldApp.IsWorld || !IsWanted<TappingToWalk>(tutorial, Done))
            return false;
        tutorial.AddSequence(new TappingToWalk(tutorial));
        return true;
    }

    /// <summary>
    /// Covers a step that is stopped midway; _run is null if Begin never started.
    /// </summary>
    public override void Cleanup() => _run?.Delete();

    protected override IEnumerator Await()
    {
        while (!AreaManager.CurrentAreaIs(AreaNames.World) || !IsNearFountain)
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        _run = World.NewTransient();
        _run.Deleted += _ => DismissHand();
        _run.NewService().Tick += EndCircleWhileHidden;
        CreateTapping(null);
        LetTapsPassClassmates(_run);
        BindEvents(_run);
        while (IsNearFountain)
        {
            // Either field may be null, which waits as the polling in Await does, so the distance
            // is soon checked again.
            yield return _tapping;
            yield return _journey;
        }

        _run.Delete();
    }

    /// <summary>Makes taps pass through the classmates, because one who stands on the trail would catch them.</summary>
    private void LetTapsPassClassmates(Transient run)
    {
        // Collects only classmates that still catch taps, so those already ignoring them keep that
        // state when the run ends.
        var classmates = World.StudentManager.AllStudents.FindAll(static classmate => !classmate.IgnoreRaycast);
        classmates.ForEach(static classmate => classmate.IgnoreRaycast = true);
        run.Deleted += _ => classmates.FindAll(static classmate => !classmate.IsDeleted).ForEach(static classmate => classmate.IgnoreRaycast = false);
    }

    private void BindEvents(Transient run)
    {
        // Kept in locals so that the handlers are removed from the same objects they were added
        // to.
        var controller = GameWorldRuntime.Player.Controller;
        var dialogues = DialogueManager.Instance;
        controller.OnJourneyCreated += DismissByWalking;
        controller.OnHoldToMoveStarted += DismissByHolding;
        dialogues?.OnDialogueStarted += PauseByDialogue;
        dialogues?.OnDialogueFinished += ResumeByDialogue;
        run.SetDependant(new ScreenCoverWatcher(Pause, Resume));
        run.Deleted += _ =>
        {
            controller.OnJourneyCreated -= DismissByWalking;
            controller.OnHoldToMoveStarted -= DismissByHolding;
            dialogues?.OnDialogueStarted -= PauseByDialogue;
            dialogues?.OnDialogueFinished -= ResumeByDialogue;
        };
    }

    private void EndCircleWhileHidden()
    {
        // The circle loops, so it must be told to end once the tutorial is no longer active.
        if (!Tutorial.IsActive)
            _tappingCircle?.End = true;
    }

    /// <summary>Shows the hand, after a delay if the trail has not settled yet, or hides it when the player has left the fountain.</summary>
    private void CreateTapping(Transient? ended)
    {
        // A movement can end after the run is deleted, since its Deleted handler is not tied to
        // _run.
        if (!Tutorial.IsActive || _run!.IsDeleted)
            return;
        if (!IsNearFountain)
        {
            DismissHand();
            // Deleting the journey releases Begin from waiting on it, so its loop can see that the
            // player has left.
            _journey?.Delete();
            _journey = null;
            return;
        }

        if (_isPaused)
            return;
        if (BreadCrumbs.Instance?.VisibleCrumbs is { Count: >= FewestSettledCrumbs } crumbs && crumbs.All(static crumb => crumb.IsVisible))
            PointAtTrail();
        else
            _run.SetDependant(Tutorial.NewScheduleOnce(GeneralDelay, PointAtTrail));
    }

    private void PointAtTrail()
    {
        if (BreadCrumbs.Instance?.VisibleCrumbs is not { Count: > 0 } crumbs)
            return;
        // The integer division picks the middle crumb: index 1 of 3, index 2 of 4, index 0 of 1.
        _tappingCircle = TappingCircle.Spawn(crumbs[crumbs.Count / 2].Position, loop: true);
        _tapping = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, _tappingCircle.SceneObject, follow: true);
        _tapping.SetDependant(_tappingCircle);
    }

    private void DismissHand()
    {
        _tapping?.Delete();
        _tapping = null;
    }

    private void DismissByWalking(Journey journey) => DismissUntilEndOf(journey, ref _journey);

    private void DismissByHolding(Transient hold) => DismissUntilEndOf(hold, ref _holdingTap);

    private void DismissUntilEndOf(Transient movement, ref Transient? latest)
    {
        DismissHand();
        // An older movement must not bring the hand back while a newer one of its kind runs: if
        // journey B replaces A, only the end of B calls CreateTapping.
        latest?.Deleted -= CreateTapping;
        latest = movement;
        movement.Deleted += CreateTapping;
    }

    private void PauseByDialogue(DialogueSequence dialogue)
    {
        if (!ScreenCoverWatcher.IsCovered)
            Pause();
    }

    private void ResumeByDialogue(DialogueSequence dialogue)
    {
        // With a screen still open, the hand stays away until the watcher calls Resume.
        if (!ScreenCoverWatcher.IsCovered)
            Resume();
    }

    private void Pause()
    {
        DismissHand();
        _isPaused = true;
    }

    private void Resume()
    {
        // Without a pause there is nothing to bring back, and a second hand could be created.
        if (!_isPaused)
            return;
        _isPaused = false;
        CreateTapping(null);
    }
}
