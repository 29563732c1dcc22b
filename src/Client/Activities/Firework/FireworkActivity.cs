/*
 * Runs the show as one coroutine: RunActivityInternal plays rounds until Game.NextRound returns
 * false, and PlayRound repeats the choice and launch until the game reports the round as
 * completed. The game carries out the steps, while this class orders them and publishes
 * FireworkActivityState for those who wait. Apart from that, it hides the observatory's bat,
 * launchers and scenery when the activity camera is created. They come back when that camera is
 * deleted or, after a completed show, in CreateExitTransition.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>Rockets write a sentence into the night sky, and the child lights those that carry its missing words.</summary>
public sealed class FireworkActivity(FireworkActivityData? activityData, ActivitySequence sequence, ILearningElementTracker? learningResultRegister)
    : ActivityMainLoop<GenericActivityAssetLoader<FireworkActivityData>, FireworkActivityData>(activityData, sequence, learningResultRegister)
{
    internal static readonly Type Narrator = typeof(Client.Assets.Activities.VoiceOver.Narrator);

    private const string HiddenSceneryName = "Turn_off_for_activity";
    private const float CameraToleranceMetres = 0.001f;

    /// <summary>
    /// Holds only launchers that were active when they were hidden, so showing them again does not
    /// switch on others that were inactive already.
    /// </summary>
    private readonly List<ActivityLauncherPhysical> _hiddenLaunchers = [];
    private SceneObject? _customObjectGroup;

    /// <summary>The phases of the show, for which the tutorials wait. RoundEnded is never set.</summary>
    public enum ActivityState
    {
        /// <summary>
        /// As the first member it is the default, so the state has this value until
        /// RunActivityInternal assigns another.
        /// </summary>
        NotStarted,
        Started,
        RoundBegan,
        PictureRevealed,
        QuestionAsked,
        SentenceInTheSkySet,
        ClozesSelected,
        RocketsFiredAndExploded,
        WrongAnswerRetry,
        RightAnswerCompleted,
        RoundEnded,
        Finished,
    }

    /// <summary>Raised after each round. Not used at present.</summary>
    public event Action? RoundEnded;

    public FireworkGame Game { get; private set; } = null!;

    public ActivityState FireworkActivityState { get; private set; }

    public AnimatorAsset StudentFireworkAnimController { get; private set; } = null!;

    public List<CurriculumWord> CurriculumWords { get; private set; } = [];

    public bool AuralHelpActivated => ActivityData.ProvideAuralHelp;

    public override object? BackgroundMusicFMODKey => ObservatoryAreaData.Global.SceneAudio_FireworkBgm.FMODEventKey;

    public override RuntimeObjectCamera GetStartCameraData() => Spots.Camera;

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [Game.Hud, Game.Stage, Game.Sign, Game.Bat];

    public override void CreateActivityCamera()
    {
        base.CreateActivityCamera();
        // The stage stands directly below the camera: X and Z are kept, and the height is replaced
        // by 0.
        Game.Stage.Instantiate(Spots.Camera.Position with { Y = 0 });
        SetCustomObjectGroupActive(false);
        // The event passes the deleted camera, so this binds to the overload that takes a
        // Transient and shows everything again.
        ActivityCamera!.Deleted += SetCustomObjectGroupActive;
    }

    public override Transition? CreateExitTransition(Scope scope)
    {
        // After an unfinished show this is skipped, because the handler on the camera's deletion
        // is still attached and shows the hidden objects.
        if (Completed)
        {
            // The child walks back next, among the observatory's own things.
            Game.Bat.Delete();
            Game.Sign.Delete();
            Game.Stage.Delete();
            SetCustomObjectGroupActive(true);
        }

        return base.CreateExitTransition(scope);
    }

    /// <summary>Shows or hides the observatory's own bat, and what would block the view: launchers, and scenery, of which there is none at present.</summary>
    public void SetCustomObjectGroupActive(bool active)
    {
        // The bat is left alone if there is no current area, no such character, or its actor has
        // been deleted.
        if (AreaManager.Instance?.Current?.NPCManager.NPCs.GetValueOrDefault(ActorNames.Bat)?.Actor is { IsDeleted: false } bat)
            bat.SetActive(active);
        if (!active && AreaManager.Instance?.Current is { } area)
            _hiddenLaunchers.AddRange(area.ActivityLauncherManager.Launchers.FindAll(static launcher => launcher is { IsInstatiated: true, IsActive: true }));
        foreach (var launcher in _hiddenLaunchers)
        {
            // A launcher may have been deleted since it was hidden.
            if (!launcher.IsDeleted)
                launcher.SetActive(active);
        }

        // Kept after it is first found, since a search among active objects could not find it
        // again once it is hidden.
        _customObjectGroup ??= SceneObject.FindActive(HiddenSceneryName);
        if (_customObjectGroup.Exists())
            _customObjectGroup.Active = active;
    }

    /// <summary>Shows the hidden objects again when the activity camera is deleted, unless the show was completed.</summary>
    public void SetCustomObjectGroupActive(Transient deletedCamera) => SetCustomObjectGroupActive(true);

    public IEnumerator WaitForCameraPositionIsSet()
    {
        // Compares with a small tolerance, because a moving camera need not land on exactly the
        // same floating-point position.
        while (Vector3.Distance(ActivityCamera!.Position, Spots.Camera.Position) > CameraToleranceMetres)
            yield return null;
    }

    public override IEnumerator Cleanup()
    {
        // The child is released however the show ended. Game.Quit follows only if it was broken
        // off and is not being restarted.
        yield return Game.SetPlayerInPosition(locked: false);
        if (!Completed && !ActivitySequence.IsRestarting)
            yield return Game.Quit();
        yield return base.Cleanup();
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        // CreateActivityCamera and the exclusion list both read Game, so it has to be created
        // before either is called.
        Game = new FireworkGame(this, AuralHelpActivated);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // The barrier lets the three loads run together and goes on when they have finished.
        yield return NewBarrier(AssetLoader.LoadWords(), AssetLoader.LoadStructures([Narrator]), AssetLoader.LoadQuestions([Narrator]));
        // OfType leaves out nulls and entries that are not a CurriculumWord.
        CurriculumWords = [.. ActivityData.CurriculumWords!.OfType<CurriculumWord>()];
        var moves = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentFireworkAnimController, this);
        // The controller is read from the request only after this wait, when the load is over.
        yield return moves;
        StudentFireworkAnimController = moves.Value;
    }

    protected override IEnumerator RunActivityInternal()
    {
        // Needs the words from LoadAllContent, and has to come before the first call of NextRound.
        Game.Init(CurriculumWords);
        yield return Game.SetPlayerInPosition(locked: true);
        yield return base.RunActivityInternal();
        PushPlayerController(StudentFireworkAnimController);
        FireworkActivityState = ActivityState.Started;
        while (Game.NextRound())
        {
            yield return PlayRound();
            RoundEnded?.Invoke();
        }

        FireworkActivityState = ActivityState.Finished;
        // From here on, CreateExitTransition clears the stage and shows the hidden objects, and
        // Cleanup no longer calls Game.Quit.
        Completed = true;
        SetResult(Game.Hud.RocketCount, FireworkActivitySettings.MaximumRound);
        Game.WordBlock3DManager.Clear();
        // The exit transition shows the hidden objects instead. Until then they would stand on the stage.
        ActivityCamera!.Deleted -= SetCustomObjectGroupActive;
        yield return ActivityCamera.MoveTo(Spots.CameraWow);
    }

    private IEnumerator PlayRound()
    {
        // The phase is announced only when the camera is back at its place, so whatever waits for
        // RoundBegan does not start during a camera movement.
        yield return WaitForCameraPositionIsSet();
        FireworkActivityState = ActivityState.RoundBegan;
        yield return Game.RevealPicture();
        FireworkActivityState = ActivityState.PictureRevealed;
        yield return Game.AskQuestion();
        FireworkActivityState = ActivityState.QuestionAsked;
        yield return Game.FireRocketsToCreateSentence();
        FireworkActivityState = ActivityState.SentenceInTheSkySet;
        yield return ChooseAndLaunch();
        // Each pass answers one wrong attempt. Two wrong attempts and then a right one set
        // WrongAnswerRetry twice and ClozesSelected three times.
        while (!Game.IsRoundCompleted)
        {
            yield return WaitForCameraPositionIsSet();
            // Set before the reset, so those who wait for it can react while the round is being
            // restored.
            FireworkActivityState = ActivityState.WrongAnswerRetry;
            yield return Game.ResetRound();
            yield return ChooseAndLaunch();
        }

        yield return Game.RocketManager.DismissRockets();
        yield return WaitForCameraPositionIsSet();
        FireworkActivityState = ActivityState.RightAnswerCompleted;
        yield return Game.Celebrate();
    }

    /// <summary>
    /// Shared by the first attempt and the retries. IsRoundCompleted is checked only after this
    /// routine has ended, when the rockets have been launched.
    /// </summary>
    private IEnumerator ChooseAndLaunch()
    {
        yield return Game.WaitForClozes();
        FireworkActivityState = ActivityState.ClozesSelected;
        yield return Game.LaunchRockets();
        FireworkActivityState = ActivityState.RocketsFiredAndExploded;
    }
}
