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
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>
/// The opening of the world: the child chooses its figure before the school, the camera flies past the animals and in through the doors,
/// and the child wakes up in its bedroom.
/// </summary>
public sealed class IntroSequence : Screen
{
    private readonly List<Actor> _hiddenAnimals = [];
    private IntroFlight _flight = null!;
    private IntroFade _fade = null!;
    private Coroutine? _doTheMiddleBitCoro;
    private Transient? _runCoro;
    private Cinecamera? _bedroomCamera;
    private bool _isNewStudent;
    private bool _hasLanded;
    private bool _hasFinished;

    public IntroSequence()
    {
        Player.Controller.DenialOfMoving = true;
        Deleted += _ => CleanUpIfInterrupted();
    }

    public override bool ManagerCheck => false;

    public bool IsRunning => IsNotNullAndNotDeleted(_runCoro);

    /// <summary>From the start of the flight on.</summary>
    public bool SafeToSkip => _flight.HasBegun;

    private static Player Player => GameWorldRuntime.Player;

    /// <summary>Sets the scene, while the loading screen still hides it.</summary>
    public Coroutine Setup() => NewCoroutine(SetTheScene);

    /// <returns>What ends when the child is out of bed.</returns>
    public Transient Run()
    {
        _runCoro = NewCoroutine(DoSequence);
        _fade.KeepBordersBlack(_runCoro);
        return _runCoro;
    }

    /// <summary>Goes straight to the bedroom.</summary>
    public void Skip() => _doTheMiddleBitCoro?.Delete();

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

    /// <summary>If the tutor is about to come, the view of the bed stays until he takes over.</summary>
    private static void DeleteCameraOrForwardIt(Cinecamera camera)
    {
        var tutorial = AreaManager.Instance!.Current!.Tutorial;
        if ((tutorial?.SequenceCurrent as MonkeyInstructions ?? tutorial?.GetSequence(typeof(MonkeyInstructions))) is MonkeyInstructions step)
            step.CornerViewCamera = camera;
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
        Gpu.SetGlobalInt("_CloudsEnabled", 0);
    }

    private IEnumerator DoSequence()
    {
        yield return _doTheMiddleBitCoro = NewCoroutine(DoTheMiddleBit);
        yield return FinishSequence();
    }

    private IEnumerator DoTheMiddleBit()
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
        DebugMenuController.Enabled = WrenfoldApp.Platform.AlwaysShowDebugMenu || WrenfoldApp.Configuration.ShowDebugMenu;
        Land();
        AreaManager.Instance!.GetLoadedArea(AreaNames.Bedroom).Show();
        // The white still covers the change.
        AreaManager.EnterArea(AreaNames.Bedroom, BedroomAreaData.Global.GetOutOfBedPosition, TransitionType.None);
        _bedroomCamera = new Cinecamera(RuntimeInstance.Runtime!, "BedroomCornerViewCamera", BedroomAreaData.Global.AreaCamera, LerpMode.Snap);
        yield return WakeUp();

        if (!MonkeyInstructions.HasBeenAdded)
            CommonUI.SetVisible(CommonUI.DisplayMode.Main, force: true);
        DeleteCameraOrForwardIt(_bedroomCamera);
        _hasFinished = true;
        ScreenManager.Back(this);
    }

    /// <summary>Hides the area's own animals, since those who greet are doubles. One that has loaded late needs it again.</summary>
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
        _hasLanded = true;
        _flight.Land();
        foreach (var animal in _hiddenAnimals)
        {
            animal.Resume();
            animal.SetActive(true);
        }
    }

    /// <summary>Gives the world back to the child when the intro is removed before its end, as fast travel does.</summary>
    private void CleanUpIfInterrupted()
    {
        if (_hasFinished || _runCoro == null || RuntimeInstance.Runtime is not { IsDeleted: false } || Player is not { IsDeleted: false })
            return;
        if (!_hasLanded)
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
        yield return _fade.FadeWhiteOff();
        Player.ResumeAnimation();
        yield return _flight.FadeMusic();
        yield return Player.Controller.WaitWhileAnyAnimStateIs(StudentAnimControllerAnimations.GetOutOfBed);
        Player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        Player.Controller.DenialOfMoving = false;
    }
}
