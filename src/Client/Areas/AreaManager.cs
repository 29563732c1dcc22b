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

/// <summary>Takes the player from one area to another, and raises the events by which other parts follow.</summary>
public sealed class AreaManager
{
    private const string LightProbes = "LIGHT_PROBES_ON";

    private static FMODEvent? _transitionFMODEvent;

    private Transition? _currentTransition;
    private Transient? _changingAreaTransient;
    private Area? _nextArea;

    // The current area from its exit until another is entered. A change that fails in between must not lead to a second exit.
    private Area? _exitedArea;

    /// <summary>Raised when the player is in the new area, before the screen is uncovered.</summary>
    public event Action<Area>? AreaEntered;

    /// <summary>Raised just before the old area is left.</summary>
    public event Action<Area>? AreaExited;

    /// <summary>A routine to wait for before the old area is left. With several handlers, only the last one's is awaited.</summary>
    public event Func<IEnumerator>? PreExitAreaBit;

    /// <summary>A routine to wait for between leaving the old area and entering the new one.</summary>
    public event Func<IEnumerator>? TransitionMiddleBit;

    /// <summary>Raised when the screen begins to be covered.</summary>
    public event Action? OnTransitionStarted;

    /// <summary>Raised when the screen is uncovered again.</summary>
    public event Action<Area>? OnTransitionCompleted;

    public static AreaManager? Instance { get; private set; }

    public static bool InTransition => Transient.IsNotNullAndNotDeleted(Instance?._changingAreaTransient);

    /// <summary>Null before the first area has been entered.</summary>
    public Area? Current { get; private set; }

    /// <summary>The hub, once it has been made.</summary>
    public World? WorldInstance { get; private set; }

    /// <summary>The enter half of the latest transition.</summary>
    public Transient? TransitionStart { get; private set; }

    /// <summary>The exit half of the latest transition.</summary>
    public Transient? TransitionFinish { get; private set; }

    /// <summary>The area that has been loaded ahead, if any.</summary>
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

    /// <summary>Leaves the current area. One that was loaded ahead stays.</summary>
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

    /// <returns>A transient that ends with the change; it has ended already if play time is over.</returns>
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
        return Instance!.EnterAreaInternal(new Change(area, spawnPoint, shouldValidateSpawnPoint, transition, fadeColor, fadeDuration));
    }

    /// <summary>Enters the area of a trigger, in front of it.</summary>
    public static Transient EnterArea(RuntimeObjectTrigger target, TransitionType transitionType)
    {
        var place = target is RuntimeObjectTriggerDoorWay doorway ? doorway.ExitPoint : target.InteractionPoint;
        return EnterArea(target.Area, MakeSpawnPoint(place, target), transitionType);
    }

    /// <summary>A spawn point that faces away from the trigger, or has the trigger's rotation if it lies on the interaction point.</summary>
    public static GeTransform MakeSpawnPoint(Vector3 pos, RuntimeObjectTrigger target) =>
        new(pos, pos == target.InteractionPoint ? target.Rotation : Rotations.Looking(pos - target.InteractionPoint, Vector3.UnitY));

    /// <returns>The loading of the hub.</returns>
    public Transient CreateWorldArea() => (WorldInstance = new World()).Loading;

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
    public Transient PreLoadNextArea(AreaNames area) => (_nextArea = LoadArea(area)).Loading;

    public void ForgetNextArea()
    {
        // The current area may also have been named as the next one.
        if (_nextArea != Current)
            _nextArea?.Exit();
        _nextArea = null;
    }

    public Area GetLoadedArea(AreaNames areaName) =>
        _nextArea?.AreaName == areaName ? _nextArea
        : Current?.AreaName == areaName ? Current
        : throw new InvalidOperationException("Area: " + areaName + " is not loaded or preloaded");

    private static Transient Refuse()
    {
        if (GameWorldRuntime.Player is { IsDeleted: false, IsInstatiated: true } player)
            player.Controller.IsAboutToSwitchArea = false;
        return Transient.DeletedTransient();
    }

    private static Transition? MakeTransition(Change change) => change is { Transition: TransitionType.Fade, FadeColor: not null }
        ? TransitionHelper.CreateFadeTransition(RuntimeInstance.Runtime!, change.FadeColor, change.FadeDuration)
        : TransitionHelper.CreateTransition(RuntimeInstance.Runtime!, change.Transition);

    private Coroutine EnterAreaInternal(Change change)
    {
        var changing = new Coroutine(() => RunChange(change));
        _changingAreaTransient = changing;
        // A change that outlived its runtime would bring an area into the next one. It is no dependant: it must not pause with it.
        if (RuntimeInstance.Runtime is { IsDeleted: false } runtime)
        {
            void Abandon(Transient _) => changing.Delete();
            runtime.Deleted += Abandon;
            changing.Deleted += _ => runtime.Deleted -= Abandon;
        }

        return changing;
    }

    /// <summary>An exception ends only the routine in which it is thrown, so this one always gets to uncover the screen.</summary>
    private IEnumerator RunChange(Change change)
    {
        while (_currentTransition != null)
            yield return null;
        var transition = _currentTransition = Current == null ? null : MakeTransition(change);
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

    private IEnumerator SwitchAreas(Change change)
    {
        // Checked before the old area is left, so that a failure leaves the player where she was.
        CheckPreLoadedArea(change.Area);
        if (Current is { } old && old.AreaName != change.Area && old != _exitedArea)
        {
            if (PreExitAreaBit != null)
                yield return PreExitAreaBit();
            AreaExited?.Invoke(old);
            _exitedArea = old;
            old.Exit();
        }

        if (TransitionMiddleBit != null)
            yield return TransitionMiddleBit();
        CheckPreLoadedArea(change.Area);
        // Otherwise what the old area has left adds to what the new one needs.
        Application.CompactMemory();
        var area = NextArea == null ? LoadArea(change.Area) : _nextArea!;
        _nextArea = null;
        area.SetSpawnPoint(change.SpawnPoint, change.ShouldValidateSpawnPoint);
        yield return area.Loading;
        yield return EnterArea(area);
    }

    private void CheckPreLoadedArea(AreaNames requested)
    {
        if (NextArea is not { } preLoaded || preLoaded == requested)
            return;
        // Otherwise every later change would fail in the same way.
        ForgetNextArea();
        Assert.True(false, "Attempting to enter {0} when {1} was pre-loaded", requested, preLoaded);
    }

    private IEnumerator EnterArea(Area area)
    {
        Current = area;
        _exitedArea = null;
        yield return area.Enter();
        AreaEntered?.Invoke(area);
        Gpu.SetKeyword(LightProbes, area.AreaName is AreaNames.Observatory or AreaNames.World or AreaNames.FishingHole);
    }

    private IEnumerator Uncover(Transition transition)
    {
        _transitionFMODEvent?.SetFloat(TransitionSound.Parameters.TransitionState, 1);
        yield return TransitionFinish = transition.Finish();
        OnTransitionCompleted?.Invoke(Current!);
    }

    private sealed record Change(
        AreaNames Area, GeTransform SpawnPoint, bool ShouldValidateSpawnPoint, TransitionType Transition, Color? FadeColor, float FadeDuration);
}
