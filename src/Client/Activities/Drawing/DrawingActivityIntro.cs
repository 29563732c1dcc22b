using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using CameraMoves = Client.Animations.Activities.Drawing.Misc.Camera.CameraAnimations;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;

namespace Client.Activities.Drawing;

/// <summary>The opening scene of the art class: the stork hops off the chest, the chest opens, and the painters come in and set up their easels.</summary>
public sealed class DrawingActivityIntro(DrawingActivity activity) : ActivityBeat(activity)
{
    /// <summary>The time at which the child is moved to its place beside the chest.</summary>
    private const int ChildWarpMs = 3000;

    private const int BeforeJumpMs = 1000;
    private const int BeforePaintersMs = 3000;

    private Coroutine? _cinematic;

    public AnimatorAsset CameraAnimatorController { get; private set; } = null!;

    public IEnumerator Load()
    {
        var loading = Asset.LoadAsync<AnimatorAsset>(Assets.Activities.Drawing.Misc.Camera, activity);
        yield return loading;
        CameraAnimatorController = loading.Value;
    }

    // The routine needs the field, so it must not start before the assignment.
    public Coroutine StartCinematic() => _cinematic = NewCoroutine(RunCinematicInternal, startImmediate: false);

    public override IEnumerator Cleanup()
    {
        _cinematic?.Delete();
        return base.Cleanup();
    }

    private IEnumerator RunCinematicInternal()
    {
        var cinematic = _cinematic!;
        var stork = activity.Stork;
        var flight = cinematic.NewCoroutine(
            () => activity.ActivityCamera!.Fly(CameraAnimatorController, CameraMoves.CameraIntro, Garden.DrawingActivity_DrawingActivityCamera));
        cinematic.NewScheduleOnce(ChildWarpMs, static () => DrawingActivity.Child.Controller.Warp(Garden.DrawingActivity_ArtChestStudentPos));
        yield return BeforeJumpMs;
        cinematic.NewCoroutine(() => stork.JumpOffBox(activity));
        yield return BeforePaintersMs;
        yield return activity.BringInPainters();
        yield return flight;
        stork.SetActive(true);
        stork.SetSitting(false);
        stork.ActorController.Warp(Garden.DrawingActivity_ArtTeacherSpawnPoint);
        DrawingActivity.Child.SetPlayerOutlineActive(true);
    }
}
