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

/// <summary>Takes the child from one area to another, and tells whoever has to follow.</summary>
public sealed class AreaManager
{
    private const string LightProbes = "LIGHT_PROBES_ON";

    private static FMODEvent? _transitionFMODEvent;

    private Transition? _currentTransition;
    private Transient? _changingAreaTransient;
    private Area? _nextArea;

    /// <summary>Raised when the child is in the new area, before the picture opens.</summary>
    public event Action<Area>? AreaEntered;

    /// <summary>Raised just before the old area is left.</summary>
    public event Action<Area>? AreaExited;

    /// <summary>What to wait for before the old area is left. Of several routines the last one counts.</summary>
    public event Func<IEnumerator>? PreExitAreaBit;

    /// <summary>A routine to wait for between leaving the old area and entering the new one.</summary>
    public event Func<IEnumerator>? TransitionMiddleBit;

    /// <summary>Raised when the picture begins to close.</summary>
    public event Action? OnTransitionStarted;

    /// <summary>Raised when the picture is open again.</summary>
    public event Action<Area>? OnTransitionCompleted;

    public static AreaManager? Instance { get; private set; }

    public static bool InTransition => Transient.IsNotNullAndNotDeleted(Instance?._changingAreaTransient);

    /// <summary>Null before the first area has been entered.</summary>
    public Area? Current { get; private set; }

    /// <summary>The hub, once it has been made.</summary>
    public World? WorldInstance { get; private set; }

    /// <summary>The closing of the latest transition.</summary>
    public Transient? TransitionStart { get; private set; }

    /// <summary>The opening of the latest transition.</summary>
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

        Reset();
    }

    public static bool CurrentAreaIs(AreaNames areaName) => Instance?.Current?.AreaName == areaName;

    /// <returns>What ends when the child is there and the picture is open; at once when play time is over.</returns>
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

    /// <summary>At a place, with the back to the trigger; at the trigger itself turned as that is.</summary>
    public static GeTransform MakeSpawnPoint(Vector3 pos, RuntimeObjectTrigger target) =>
        new(pos, pos == target.InteractionPoint ? target.Rotation : Rotations.Looking(pos - target.InteractionPoint, Vector3.UnitY));

    /// <returns>The loading of the hub.</returns>
    public Transient CreateWorldArea() => (WorldInstance = new World()).Loading;

    /// <summary>The hub and the current area are there already; every other one is made and begins to load.</summary>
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
        // The area in which the child stands may have been named as the next one too.
        if (_nextArea != Current)
            _nextArea?.Exit();
        _nextArea = null;
    }

    public Area GetLoadedArea(AreaNames areaName) =>
        _nextArea?.AreaName == areaName ? _nextArea
        : Current?.AreaName == areaName ? Current
        : throw new InvalidOperationException("Area: " + areaName + " is not loaded or preloaded");

    static AreaManager() => StaticState.Register(Reset);

    private static void Reset()
    {
        Instance = null;
        _transitionFMODEvent = null;
    }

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
        var changing = new Coroutine(() => StartTransition(change));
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

    private IEnumerator StartTransition(Change change)
    {
        while (_currentTransition != null)
            yield return null;
        var transition = _currentTransition = Current == null ? null : MakeTransition(change);
        if (transition != null)
        {
            _transitionFMODEvent?.SetFloat(TransitionSound.Parameters.TransitionState, 0);
            _transitionFMODEvent?.Play(force: true);
            TransitionStart = transition.Start();
            OnTransitionStarted?.Invoke();
            yield return TransitionStart;
        }

        yield return FinishedTransition(change, transition);
    }

    private IEnumerator FinishedTransition(Change change, Transition? transition)
    {
        if (Current is { } old && old.AreaName != change.Area)
        {
            if (PreExitAreaBit != null)
                yield return PreExitAreaBit();
            AreaExited?.Invoke(old);
            old.Exit();
        }

        if (TransitionMiddleBit != null)
            yield return TransitionMiddleBit();
        var area = TakeArea(change.Area);
        area.SetSpawnPoint(change.SpawnPoint, change.ShouldValidateSpawnPoint);
        yield return area.Loading;
        yield return EnterArea(area, transition);
    }

    private Area TakeArea(AreaNames name)
    {
        if (_nextArea is not { IsDeleted: false } area)
            return LoadArea(name);
        Assert.True(area.AreaName == name, "Attempting to enter {0} when {1} was pre-loaded", name, area.AreaName);
        _nextArea = null;
        return area;
    }

    private IEnumerator EnterArea(Area area, Transition? transition)
    {
        Current = area;
        yield return area.Enter();
        AreaEntered?.Invoke(area);
        Gpu.SetKeyword(LightProbes, area.AreaName is AreaNames.Observatory or AreaNames.World or AreaNames.FishingHole);
        if (transition == null)
            yield break;
        _transitionFMODEvent?.SetFloat(TransitionSound.Parameters.TransitionState, 1);
        yield return TransitionFinish = transition.Finish();
        OnTransitionCompleted?.Invoke(area);
        _currentTransition = null;
    }

    private sealed record Change(
        AreaNames Area, GeTransform SpawnPoint, bool ShouldValidateSpawnPoint, TransitionType Transition, Color? FadeColor, float FadeDuration);
}
