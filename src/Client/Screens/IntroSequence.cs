using System.Collections;
using System.Collections.Generic;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Areas.Tutorials;
using Client.Cinecameras;
using Client.Enums;
using Client.FMOD;
using Client.Physicals;
using Client.Screens.Common;
using Client.Screens.GenderSelect;
using Client.Screens.Intro;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>
/// The opening cutscene of the world: the child chooses an avatar in front of the school, the camera flies past the animals and in through
/// the doors, and the avatar wakes up in the bedroom.
/// </summary>
public sealed class IntroSequence : Screen
{
    private readonly List<Actor> _hiddenAnimals = [];
    private IntroFlight _flight = null!;
    private IntroFade _fade = null!;
    private Coroutine? _skippablePart;
    private Transient? _runCoro;
    private Cinecamera? _bedroomCamera;
    private Stage _stage;
    private bool _isNewStudent;

    public IntroSequence()
    {
        Player.Controller.DenialOfMoving = true;
        Deleted += _ => CleanUpIfInterrupted();
    }

    /// <summary>The stages of the sequence.</summary>
    private enum Stage
    {
        Preparing,
        Flying,

        /// <summary>The avatar is in the bedroom, and wakes up.</summary>
        Landed,
        Finished,
    }

    public override bool ManagerCheck => false;

    public bool IsRunning => IsNotNullAndNotDeleted(_runCoro);

    /// <summary>Whether the intro can be skipped. This is possible as soon as the camera flight has begun.</summary>
    public bool SafeToSkip => _flight.HasBegun;

    private static Player Player => GameWorldRuntime.Player;

    /// <summary>Prepares the world and its animals while the loading screen still covers them.</summary>
    public Coroutine Setup() => NewCoroutine(SetTheScene);

    /// <summary>Plays the intro.</summary>
    /// <returns>A transient that ends when the avatar has got out of bed.</returns>
    public Transient Run()
    {
        _stage = Stage.Flying;
        _runCoro = NewCoroutine(DoSequence);
        _fade.KeepBordersBlack(_runCoro);
        return _runCoro;
    }

    /// <summary>Goes straight to the bedroom.</summary>
    public void Skip() => _skippablePart?.Delete();

    public override void HandleInput()
    {
        if (VelmontInput.GetMouseButtonDown(0) && !_isNewStudent && SafeToSkip)
            Skip();
    }

    protected override void CreatePhysicals()
    {
        _flight = new IntroFlight(this);
        _fade = new IntroFade(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _flight.Load();
    }

    /// <summary>Deletes the camera, or passes it to the tutor's instructions if they follow, so that the view does not change in between.</summary>
    private static void DeleteCameraOrForwardIt(Cinecamera camera)
    {
        var tutorial = AreaManager.Instance!.Current!.Tutorial;
        var instructions = tutorial?.SequenceCurrent as MonkeyInstructions ?? tutorial?.GetSequence(typeof(MonkeyInstructions)) as MonkeyInstructions;
        if (instructions != null)
            instructions.CornerViewCamera = camera;
        else
            camera.Delete();
    }

    private IEnumerator SetTheScene()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        yield return AreaManager.EnterArea(AreaNames.World, WorldAreaData.Intro.PlayerStartingPosition, TransitionType.None);
        var areas = AreaManager.Instance!;
        yield return areas.PreLoadNextArea(AreaNames.Bedroom);
        areas.GetLoadedArea(AreaNames.Bedroom).Hide();
        HideAnimals();
        Player.SetPlayerOutlineActive(false);
        Player.Controller.DenialOfMoving = true;
        _flight.SetTheScene();
        CloudController.SetCloudShadersActive(false);
    }

    private IEnumerator DoSequence()
    {
        _skippablePart = NewCoroutine(ChooseAvatarAndFly);
        yield return _skippablePart;
        yield return FinishSequence();
    }

    private IEnumerator ChooseAvatarAndFly()
    {
        _isNewStudent = !Player.Data.GenderDidSelect;
        yield return ScreenManager.Overlay(new GenderSelectScreen(nameEditable: _isNewStudent));
        yield return _flight.Fly(beforeDoorsOpen: HideAnimals);
    }

    private IEnumerator FinishSequence()
    {
        CameraFMODListener.Dispose();
        Player.SetFMODListenerEnabled(true);
        yield return _fade.FadeWhiteOn();
        Land();
        AreaManager.Instance!.GetLoadedArea(AreaNames.Bedroom).Show();
        // The white fade still covers the change of area.
        AreaManager.EnterArea(AreaNames.Bedroom, BedroomAreaData.Global.GetOutOfBedPosition, TransitionType.None);
        _bedroomCamera = new Cinecamera(RuntimeInstance.Runtime!, "BedroomCornerViewCamera", BedroomAreaData.Global.AreaCamera, LerpMode.Snap);
        yield return WakeUp();

        if (!MonkeyInstructions.HasBeenAdded)
            CommonUI.SetVisible(CommonUI.DisplayMode.Main, force: true);
        DeleteCameraOrForwardIt(_bedroomCamera);
        _stage = Stage.Finished;
        ScreenManager.Back(this);
    }

    /// <summary>Hides the area's own animals, because copies of them greet the child. Called again for animals that have loaded late.</summary>
    private void HideAnimals()
    {
        foreach (var npc in AreaManager.Instance!.Current!.NPCManager.NPCs.Values)
        {
            npc.Hide();
            npc.Actor.Suspend();
            if (!_hiddenAnimals.Contains(npc.Actor))
                _hiddenAnimals.Add(npc.Actor);
        }
    }

    private void Land()
    {
        _stage = Stage.Landed;
        _flight.Land();
        foreach (var animal in _hiddenAnimals)
        {
            animal.Resume();
            animal.SetActive(true);
        }
    }

    /// <summary>Restores the world and the controls if the intro is removed before its end, for example by the debug menu's fast travel.</summary>
    private void CleanUpIfInterrupted()
    {
        var hasWorld = RuntimeInstance.Runtime is { IsDeleted: false } && GameWorldRuntime.PlayerOrNull is { IsDeleted: false };
        if (_stage is Stage.Preparing or Stage.Finished || !hasWorld)
            return;
        if (_stage == Stage.Flying)
        {
            CameraFMODListener.Dispose();
            Player.SetFMODListenerEnabled(true);
            Land();
            AreaManager.Instance!.ForgetNextArea();
        }

        _bedroomCamera?.Delete();
        Player.ResumeAnimation();
        Player.PlayAnimation(ActorAnimations.Default);
        Player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        Player.Controller.DenialOfMoving = false;
        CommonUI.SetVisible(CommonUI.DisplayMode.Main, force: true);
    }

    private IEnumerator WakeUp()
    {
        Player.PlayAnimationOnce(StudentAnimControllerAnimations.GetOutOfBed);
        Player.PauseAnimation();
        // Drawing the first frame of the bedroom and freeing the memory of the village both take long, so they happen while all is white.
        yield return null;
        Application.CompactMemory();
        yield return _fade.FadeWhiteOff();
        Player.ResumeAnimation();
        yield return _flight.FadeMusic();
        yield return Player.Controller.WaitWhileAnyAnimStateIs(StudentAnimControllerAnimations.GetOutOfBed);
        Player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        Player.Controller.DenialOfMoving = false;
    }
}
