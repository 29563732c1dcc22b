using System.Collections;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.EditorWorldData;
using Client.EntrySequence;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine.Easing;
using Tech.Flow;

namespace Client.Activities.Storybook;

/// <summary>Reads a storybook where it lies in the world: the child sits down beside it, and two classmates come to listen. Not used at present.</summary>
/// <remarks>An area offers such a book through a static launcher of the type Storybook. At present all books in the areas are level books.</remarks>
public sealed partial class StorybookGameworldBeat : StorybookPlatformBeat
{
    /// <summary>The cross-fade to the sitting animation, in seconds.</summary>
    public const float PlayerSitCrossfadeTime = 0.5f;

    private const float ZoomSeconds = 1;

    private readonly SceneObject _storybookSceneObject;
    private RuntimeObjectCamera? _originalCameraPosition;

    // True once the player can walk again, or stays seated because the book is read again.
    private bool _isDoneWithPlayer;

    public StorybookGameworldBeat(StorybookActivity activity, SceneObject bookProp) : base(activity)
    {
        _storybookSceneObject = bookProp;
        Player?.Controller.AllowWalking = false;
        Deleted += _ => LetPlayerGo();
    }

    public override bool ShouldShowBackground => !IsInRunningWorld;

    public override bool ShouldDoOpenBookAnimation => IsInRunningWorld;

    private static bool IsInRunningWorld => WrenfoldApp.State == ApplicationState.Running;

    private static Player? Player => GameWorldRuntime.PlayerOrNull;

    public static RuntimeObjectCamera GetZoomedStorybookCamera(Transform book) => GetZoomedCamera(book.Up, book.Position);

    public override Future<Physicals.Storybook> CreateStorybookPhysical()
    {
        var book = NewFuture<Physicals.Storybook>();
        book.Value = new Physicals.Storybook(_storybookSceneObject, Activity, keepObject: true);
        return book;
    }

    public override IEnumerator TransitionToZoomedStorybookCamera()
    {
        var camera = Activity.ActivityCamera!;
        _originalCameraPosition = camera.GetAsRuntimeCamera();
        yield return camera.SetCamera(
            GetZoomedStorybookCamera(_storybookSceneObject.Transform),
            LerpMode.Smooth,
            ZoomSeconds,
            positionEasing: Easings.Functions.Linear,
            rotationEasing: Easings.Functions.QuadraticEaseOut);
    }

    public override Transient CameraCleanup() => _originalCameraPosition == null || Activity.ActivityCamera is not { IsDeleted: false } camera
        ? DeletedTransient()
        : camera.MoveTo(_originalCameraPosition);

    public override IEnumerator PreLoadAllContent()
    {
        AnimatePlayerSitDown();
        yield return BringInClassMates();
        yield return base.PreLoadAllContent();
    }

    public override IEnumerator PostLoadAllContent()
    {
        yield return WaitForClassmatesToStopMoving();
        yield return base.PostLoadAllContent();
    }

    public override void PreBaseCleanup()
    {
        if (Activity.ActivitySequence.IsRestarting)
            _isDoneWithPlayer = true;
        else
            LetPlayerGo();
    }

    public override IEnumerator PostBaseCleanup()
    {
        yield return base.PostBaseCleanup();
        yield return MakeStudentsRunOff();
    }

    public void AnimatePlayerSitDown()
    {
        if (IsInRunningWorld && Player is { } player && !player.IsPlayingAnimation(StudentAnimControllerAnimations.IdleSitting1))
            player.PlayAnimation(StudentAnimControllerAnimations.IdleSittingTransition11, crossfadeDuration: PlayerSitCrossfadeTime);
    }

    /// <summary>Lets the child stand up and walk, unless the book is about to be read again.</summary>
    private void LetPlayerGo()
    {
        if (_isDoneWithPlayer || Player is not { IsDeleted: false } player)
            return;
        _isDoneWithPlayer = true;
        player.PlayAnimation(ActorAnimations.Default);
        player.Controller.AllowWalking = true;
    }
}
