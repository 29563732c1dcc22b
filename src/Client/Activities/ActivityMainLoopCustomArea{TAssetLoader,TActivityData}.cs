/*
 * Moves the player into a separate area while an activity loads, and back again when it exits. The
 * constructor fixes the area for the life of the instance, and a handler, chosen by whether the
 * app runs as the world, does the travelling. LoadAllContent sends the player out,
 * RunActivityInternal holds the run until the area and the camera are ready, and
 * ExitActivityInternal sends the player home. On a restart, TransplantInternal first copies the
 * original area and position from the old main loop, because a new instance starts without them.
 */
using System;
using System.Collections;
using Client.Activities.CustomAreas;
using Client.Areas;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities;

/// <summary>An activity that is played in an area of its own. It takes the child there, and back at the end.</summary>
public abstract class ActivityMainLoopCustomArea<TAssetLoader, TActivityData> : ActivityMainLoop<TAssetLoader, TActivityData>, ICustomAreaActivity
    where TAssetLoader : ActivityAssetLoader<TActivityData>, new()
    where TActivityData : ActivityData
{
    private readonly ICustomAreaHandler _areaHandler = WrenfoldApp.IsWorld ? new GameWorldCustomAreaHandler() : new ClassroomCustomAreaHandler();
    /// <summary>
    /// Captured at construction, so that LoadAllContent still reports a restart to the handler if
    /// the sequence's flag has changed by then.
    /// </summary>
    private readonly bool _restarted;

    protected ActivityMainLoopCustomArea(
        ActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor activityVariationExecutor,
        ILearningElementTracker? learningElementTracker)
        : base(activityData, activitySequence, learningElementTracker)
    {
        _restarted = activitySequence.IsRestarting;
        // The forced area wins only if this activity's collection has an entry for it. Otherwise
        // GetVariant chooses as usual.
        var debugArea = ActivityMainLoopCustomArea.DebugArea;
        (SelectedAreaName, SelectedAreaDetail) = activityVariationExecutor.GetAreaCollection().TryGetValue(debugArea, out var detail)
            ? new(debugArea, detail)
            : activityVariationExecutor.GetVariant();
    }

    public AreaNames OriginalAreaName { get; set; }

    public GeTransform? OriginalPlayerTransform { get; set; }

    public AreaNames SelectedAreaName { get; }

    public CustomAreaDetail SelectedAreaDetail { get; }

    public virtual bool PlayerStatic => false;

    public override object? BackgroundMusicFMODKey => SelectedAreaDetail.Bgm?.FMODEventKey;

    public override bool IsCustomArea => true;

    public override bool DestroyActivityCameraAtFinish => false;

    public override bool PlayerReturnToOriginalPositionOnComplete => false;

    ActivityMainLoop ICustomAreaActivity.MainLoop => this;

    public override RuntimeObjectCamera? GetStartCameraData() => SelectedAreaDetail.ActivityCamera;

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    /// <summary>Returns the transition between areas if the next run is played in another one.</summary>
    public override Transition? CreateRestartTransition(Scope scope)
    {
        // Without an executor the pattern fails, and the base class's transition is used.
        var isNextAreaNew = ActivitySequence.ActivityVariationExecutor is { } variation && variation.AreaName != SelectedAreaName;
        return isNextAreaNew ? TransitionHelper.CreateTransition(scope, TransitionType.CircleFade) : base.CreateRestartTransition(scope);
    }

    /// <summary>Plays a sound that has a variant for each area.</summary>
    public FMODEvent PlayOneShot(object fmodKey, FMODEventParameter paramKey) =>
        FMODEvent.PlayOneShot(this, fmodKey, setParamFunc: sound => sound.SetFloat(paramKey, SelectedAreaDetail.FMODVariantParam));

    protected override IEnumerator LoadAllContent()
    {
        yield return _areaHandler.SendPlayerToCustomArea(this, ActivitySequence, _restarted);
        yield return base.LoadAllContent();
    }

    protected override IEnumerator TransplantInternal(ActivityMainLoop oldMainLoop)
    {
        if (oldMainLoop is not ICustomAreaActivity old)
        {
            throw new InvalidOperationException(
                "This can't be right! A new main loop instance should only be transplanted with the old main loop instance of the same type!");
        }

        // Copied before the handler is called, since it receives this instance and would otherwise
        // see the default area and a null position.
        OriginalAreaName = old.OriginalAreaName;
        OriginalPlayerTransform = old.OriginalPlayerTransform;
        yield return _areaHandler.SendPlayerToAppropriateAreaWhenRestart(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        // IsRunning stays false during this wait, because it is the base routine below that sets
        // it.
        while (IsInAnotherArea() || ActivityCamera == null)
            yield return null;
        yield return base.RunActivityInternal();
    }

    protected override IEnumerator ExitActivityInternal() => _areaHandler.SendPlayerBackToOriginalArea(this);

    /// <summary>
    /// A missing manager, no current area and a deleted area all give false, so that a run without
    /// areas waits for the camera alone.
    /// </summary>
    private bool IsInAnotherArea() => AreaManager.Instance?.Current is { IsDeleted: false } area && area.AreaName != SelectedAreaName;
}
