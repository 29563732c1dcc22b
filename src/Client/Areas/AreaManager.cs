using System;
using System.Collections;
using System.Numerics;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using TransitionSound = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.sfx_Area_Transition;
using WorldSounds = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.Areas;

/// <summary>Takes the player from one area to another, and notifies other parts of the program.</summary>
public sealed class AreaManager
{
    private const string LightProbesKeyword = "LIGHT_PROBES_ON";

    private static FMODEvent? _transitionFMODEvent;

    private Transition? _currentTransition;
    private Transient? _changingAreaTransient;
    private Area? _nextArea;

    // The area that has been left while no other has been entered. If a change fails in between, it must not be left a second time.
    private Area? _exitedArea;

    /// <summary>Raised when the player is in the new area, before the screen is uncovered.</summary>
    public event Action<Area>? AreaEntered;

    /// <summary>Raised just before the old area is left.</summary>
    public event Action<Area>? AreaExited;

    /// <summary>Called for a routine that runs before the old area is left. With several handlers, only the routine of the last one runs.</summary>
    public event Func<IEnumerator>? PreExitAreaBit;

    /// <summary>Called for a routine that runs after the old area has been left and before the new one is entered. Not used at present.</summary>
    public event Func<IEnumerator>? TransitionMiddleBit;

    /// <summary>Raised when the screen begins to be covered.</summary>
    public event Action? OnTransitionStarted;

    /// <summary>Raised when the screen is uncovered again.</summary>
    public event Action<Area>? OnTransitionCompleted;

    public static AreaManager? Instance { get; private set; }

    public static bool InTransition => Transient.IsNotNullAndNotDeleted(Instance?._changingAreaTransient);

    /// <summary>Null before the first area has been entered.</summary>
    public Area? Current { get; private set; }

    /// <summary>The hub, or null before it has been created.</summary>
    public World? WorldInstance { get; private set; }

    /// <summary>The first half of the latest transition. It ends when the screen is covered.</summary>
    public Transient? TransitionStart { get; private set; }

    /// <summary>The second half of the latest transition. It ends when the screen is visible again.</summary>
    public Transient? TransitionFinish { get; private set; }

    /// <summary>The area that has been preloaded, if any.</summary>
    public AreaNames? NextArea => _nextArea is { IsDeleted: false } ? _nextArea.AreaName : null;

    public static void Initialize()
    {
        Instance = new AreaManager();
        Instance.AreaEntered += CloudController.OnEnteredArea_Handler;
        _transitionFMODEvent?.Delete();
        _transitionFMODEvent = FMODIndependentScope.Instance is { IsDeleted: false } sounds
            ? new FMODEvent(WorldSounds.sfx_Area_Transition, sounds, fadeOutOnStop: true)
            : null;
    }

    /// <summary>Leaves the current area. A preloaded area stays loaded.</summary>
    public static void Deinitialise()
    {
        _transitionFMODEvent?.Delete();
        if (Instance?.Current is { IsDeleted: false } area)
        {
            area.Exit();
            Instance.Current = null;
        }

        Instance = null;
        _transitionFMODEvent = null;
    }

    public static bool CurrentAreaIs(AreaNames areaName) => Instance?.Current?.AreaName == areaName;

    /// <returns>A transient that ends with the change. If play time is over, there is no change and it has already ended.</returns>
    public static Transient EnterArea(
        AreaNames area, GeTransform spawnPoint, TransitionType transition, bool ignoreGameTimeFinished = false, bool shouldValidateSpawnPoint = true) =>
        EnterArea(area, spawnPoint, transition, null, 0, ignoreGameTimeFinished, shouldValidateSpawnPoint);

    public static Transient EnterArea(
        AreaNames area, Vector3 location, TransitionType transition, bool ignoreGameTimeFinished = false, bool shouldValidateSpawnPoint = true) =>
        EnterArea(area, new GeTransform(location), transition, ignoreGameTimeFinished, shouldValidateSpawnPoint);

    public static Transient EnterArea(
        AreaNames area, RuntimeObject location, TransitionType transition, bool ignoreGameTimeFinished = false, bool shouldValidateSpawnPoint = true) =>
        EnterArea(area, location.Transform, transition, ignoreGameTimeFinished, shouldValidateSpawnPoint);

    /// <summary>Enters an area, setting the colour and the total length in seconds of a <see cref="TransitionType.Fade"/>.</summary>
    public static Transient EnterArea(
        AreaNames area,
        GeTransform spawnPoint,
        TransitionType transition,
        Color? fadeColor,
        float fadeDuration,
        bool ignoreGameTimeFinished = false,
        bool shouldValidateSpawnPoint = true)
    {
        if (TeacherPlatform.TeacherPlatform.IsRunning)
            transition = TransitionType.None;
        else if (!ignoreGameTimeFinished && GameManager.TimerFinished() && !ScreenManager.Owns<IntroSequence>())
            return Refuse();
        return Instance!.StartChange(new Change(area, spawnPoint, shouldValidateSpawnPoint, transition, fadeColor, fadeDuration));
    }

    /// <summary>Enters the area of a trigger, and places the player in front of the trigger.</summary>
    public static Transient EnterArea(RuntimeObjectTrigger target, TransitionType transitionType)
    {
        var place = target is RuntimeObjectTriggerDoorWay doorway ? doorway.ExitPoint : target.InteractionPoint;
        return EnterArea(target.Area, MakeSpawnPoint(place, target), transitionType);
    }

    /// <summary>Returns a spawn point that faces away from the trigger or, at the trigger's interaction point, has the trigger's rotation.</summary>
    public static GeTransform MakeSpawnPoint(Vector3 pos, RuntimeObjectTrigger target) =>
        new(pos, pos == target.InteractionPoint ? target.Rotation : Rotations.Looking(pos - target.InteractionPoint, Vector3.UnitY));

    /// <returns>A transient that ends when the hub has loaded.</returns>
    public Transient CreateWorldArea()
    {
        WorldInstance = new World();
        return WorldInstance.Loading;
    }

    /// <summary>Returns the existing hub or current area; any other area is created and starts loading.</summary>
    public Area LoadArea(AreaNames area)
    {
        if (area == AreaNames.World)
            return WorldInstance ?? throw new InvalidOperationException("The hub has not been created");
        return Current is { IsDeleted: false } && Current.AreaName == area
            ? Current
            : (Area)Activator.CreateInstance(StaticAreaData.AreaData[area].ClassType!)!;
    }

    /// <summary>Loads the area that will be entered next.</summary>
    public Transient PreLoadNextArea(AreaNames area)
    {
        _nextArea = LoadArea(area);
        return _nextArea.Loading;
    }

    public void ForgetNextArea()
    {
        // The current area may also have been requested as the next one.
        if (_nextArea != Current)
            _nextArea?.Exit();
        _nextArea = null;
    }

    public Area GetLoadedArea(AreaNames areaName)
    {
        if (_nextArea?.AreaName == areaName)
            return _nextArea;
        return Current?.AreaName == areaName ? Current : throw new InvalidOperationException("Area: " + areaName + " is not loaded or preloaded");
    }

    private static Transient Refuse()
    {
        if (GameWorldRuntime.PlayerOrNull is { IsDeleted: false, IsInstatiated: true } player)
            player.Controller.IsAboutToSwitchArea = false;
        return Transient.DeletedTransient();
    }

    private static Transition? MakeTransition(Change change) => change is { Transition: TransitionType.Fade, FadeColor: not null }
        ? TransitionHelper.CreateFadeTransition(RuntimeInstance.Runtime!, change.FadeColor, change.FadeDuration)
        : TransitionHelper.CreateTransition(RuntimeInstance.Runtime!, change.Transition);

    private Coroutine StartChange(Change change)
    {
        var changing = new Coroutine(() => RunChange(change));
        _changingAreaTransient = changing;
        // A change that outlived its runtime would enter an area in the next one. It is not a dependant, because it must not pause with the runtime.
        if (RuntimeInstance.Runtime is { IsDeleted: false } runtime)
        {
            void Abandon(Transient _) => changing.Delete();
            runtime.Deleted += Abandon;
            changing.Deleted += _ => runtime.Deleted -= Abandon;
        }

        return changing;
    }

    /// <summary>Changes the area behind a transition. The first steps are a nested routine, so the screen is uncovered even if they fail.</summary>
    private IEnumerator RunChange(Change change)
    {
        // A change without a transition delays no other, because it may be part of a sequence that covers the screen itself.
        while (_currentTransition != null)
            yield return null;
        var transition = Current == null ? null : MakeTransition(change);
        _currentTransition = transition;
        yield return CoverAndSwitch(change, transition);
        if (transition == null)
            yield break;
        yield return Uncover(transition);
        _currentTransition = null;
    }

    private IEnumerator CoverAndSwitch(Change change, Transition? transition)
    {
        if (transition != null)
        {
            _transitionFMODEvent?.SetFloat(TransitionSound.Parameters.TransitionState, 0);
            _transitionFMODEvent?.Play(force: true);
            TransitionStart = transition.Start();
            OnTransitionStarted?.Invoke();
            yield return TransitionStart;
        }

        yield return SwitchAreas(change);
    }

    /// <summary>Leaves the current area and enters the requested one.</summary>
    private IEnumerator SwitchAreas(Change change)
    {
        // Check this before leaving the old area, so that a failure leaves the player there.
        CheckPreLoadedArea(change.Area);
        if (Current is { } old && old.AreaName != change.Area && old != _exitedArea)
        {
            if (PreExitAreaBit != null)
                yield return PreExitAreaBit();
            Leave(old);
        }

        if (TransitionMiddleBit != null)
            yield return TransitionMiddleBit();
        // The routines above may have preloaded another area.
        CheckPreLoadedArea(change.Area);
        // The garbage of the old area would add to the memory that the new one needs.
        if (NextArea == null)
            Application.CompactMemory();
        var area = NextArea == null ? LoadArea(change.Area) : _nextArea!;
        _nextArea = null;
        area.SetSpawnPoint(change.SpawnPoint, change.ShouldValidateSpawnPoint);
        yield return area.Loading;
        yield return Enter(area);
    }

    private void Leave(Area area)
    {
        AreaExited?.Invoke(area);
        _exitedArea = area;
        area.Exit();
    }

    /// <summary>Throws if another area than the requested one has been preloaded, and unloads that area.</summary>
    private void CheckPreLoadedArea(AreaNames requested)
    {
        if (NextArea is not { } preLoaded || preLoaded == requested)
            return;
        // Keeping it would make every later change fail in the same way.
        ForgetNextArea();
        Assert.True(false, "Attempting to enter {0} when {1} was pre-loaded", requested, preLoaded);
    }

    private IEnumerator Enter(Area area)
    {
        Current = area;
        _exitedArea = null;
        yield return area.Enter();
        AreaEntered?.Invoke(area);
        // The areas that light probes may light. No scene has any at present.
        Gpu.SetKeyword(LightProbesKeyword, area.AreaName is AreaNames.Observatory or AreaNames.World or AreaNames.FishingHole);
    }

    private IEnumerator Uncover(Transition transition)
    {
        _transitionFMODEvent?.SetFloat(TransitionSound.Parameters.TransitionState, 1);
        TransitionFinish = transition.Finish();
        yield return TransitionFinish;
        OnTransitionCompleted?.Invoke(Current!);
    }

    /// <summary>The arguments of a change of areas.</summary>
    private sealed record Change(
        AreaNames Area, GeTransform SpawnPoint, bool ShouldValidateSpawnPoint, TransitionType Transition, Color? FadeColor, float FadeDuration);
}
