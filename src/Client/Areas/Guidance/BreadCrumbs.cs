using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Screens;
using Client.Screens.GenderSelect;
using Client.Screens.LearningJourney;
using Client.Screens.LoadingScreen;
using Client.Sequences.RewardHat;
using Client.StickerBook;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Wrenfold.Shared.World;
using static Client.Areas.Guidance.BreadCrumbPhysical;

namespace Client.Areas.Guidance;

/// <summary>The trail of dots, letters and pictures that leads the player to the next NPC or activity, and is collected by walking over it.</summary>
public sealed partial class BreadCrumbs : Service
{
    public const float CollectDistance = 0.5f;

    [EditorField]
    public const float Spacing = 0.5f;

    [EditorField]
    public const float GrowSpeed = 2;

    [EditorField]
    private const float LetterHeightOffset = 0.1f;

    private const float PickUpScaleSpeedMultiplier = 6;

    private const float DrawBorderPercent = -0.01f;

    private readonly Player _owner;
    private readonly CrumbPool _pool;
    private readonly TrailGoal _goal;

    // The crumbs from the destination to the player.
    private readonly List<Crumb> _trailCrumbs = [];
    private readonly List<Crumb> _fadingCrumbs = [];
    private readonly List<Crumb> _visibleCrumbs = [];
    private Transient? _preparing;
    private Transient? _disabled;
    private Transient? _stepBlocker;
    private bool _isLoaded;
    private bool _inValidArea;
    private bool _needNewPath = true;

    // Set for good when the first dot comes on screen.
    private bool _anyDotVisible;

    private BreadCrumbs(Player player) : base("bread_crumbs")
    {
        _owner = player;
        _pool = new CrumbPool(player.Scope);
        _goal = new TrailGoal(player);
        Subscribe(AreaManager.Instance!, ActivityManager.Instance!, StoryThreads.Instance);
        NewCoroutine(Load);
    }

    public static BreadCrumbs? Instance { get; private set; }

    /// <summary>The crumbs on screen, the one nearest the player's end first.</summary>
    public IReadOnlyList<Crumb> VisibleCrumbs => _visibleCrumbs;

    /// <summary>Transients that hide the trail while any of them is alive.</summary>
    public List<Transient> VisibleBlockers { get; } = [];

    /// <summary>Whether there is an NPC or a launcher to lead to.</summary>
    internal bool HasGoal => _goal.Exists;

    /// <summary>Whether the trail will be rebuilt in its next step.</summary>
    internal bool IsRebuildPending { get; private set; }

    /// <summary>Creates the trail for a player, replacing any earlier one.</summary>
    public static BreadCrumbs Create(Player player)
    {
        Instance?.Delete();
        Instance = player.SetDependant(new BreadCrumbs(player));
        return Instance;
    }

    /// <summary>Whether an area has trails. The others are places of games, or rooms of which the door is always in view.</summary>
    public static bool IsTrailArea(AreaNames area) =>
        area is AreaNames.World or AreaNames.FishingHole or AreaNames.Observatory or AreaNames.Formal_Garden or AreaNames.RobotStation;

    public void SetActive(bool isActive)
    {
        if (isActive)
            _disabled?.Delete();
        else if (IsNullOrDeleted(_disabled))
            _disabled = NewTransient("Breadcrumbs Disabled");
    }

    public bool InValidArea() => _inValidArea;

    public Vector3 CalculateDestination() => _goal.CalculateDestination();

    /// <summary>Drops the trail and chooses a new destination.</summary>
    public void ForceNewPath()
    {
        _needNewPath = true;
        FreeUp(_trailCrumbs);
        IsRebuildPending = false;
        _goal.CalculateQuestNpc();
        TrailGoal.UpdateTargetedActivityLauncherPositions();
    }

    protected override void Step()
    {
        if (!_isLoaded)
            return;
        base.Step();
        _visibleCrumbs.Clear();
        if (IsRebuildPending || (WrenfoldApp.Configuration.AllowCheats && Keyboard.IsHeld(Key.Space)))
            ForceNewPath();
        if (IsNotNullAndNotDeleted(_stepBlocker))
            return;
        if (!ShouldBeVisible(out _stepBlocker))
        {
            FreeUp(_trailCrumbs);
            FreeUp(_fadingCrumbs);
            return;
        }

        var nearest = UpdateCrumbs();
        if (_needNewPath)
        {
            _goal.CalculateQuestNpc();
            if (!CalculateNewPath())
                return;
        }

        UpdateFadingCrumbs();
        _needNewPath = nearest >= Spacing + CollectDistance || !_anyDotVisible;
        UpdatePathForMovingDestination();
    }

    /// <param name="point">In world coordinates.</param>
    /// <param name="borderPercent">The margin on each side, as a fraction of the screen height; a negative one widens the canvas.</param>
    private static bool IsWithinCanvasBorder(Vector3 point, float borderPercent) =>
        GameCanvas.IsOnCanvas(point, GameCanvas.ScreenHeight * borderPercent);

    /// <summary>Finds a screen that hides the trail wherever it is on the stack.</summary>
    private static Screen? FindBlockingScreen()
    {
        Screen? screen = ScreenManager.GetScreen<IntroSequence>();
        screen ??= ScreenManager.GetScreen<GenderSelectScreen>();
        return screen ?? ScreenManager.GetScreen<TransitionScreen>();
    }

    private void Subscribe(AreaManager areas, ActivityManager activities, StoryThreads stories)
    {
        areas.AreaEntered += AreaEntered;
        activities.ActivityFinished += ActivityFinished;
        stories.StoryPointStateChanged += SetStateBasedOnStoryThreads;
        Deleted += _ =>
        {
            areas.AreaEntered -= AreaEntered;
            activities.ActivityFinished -= ActivityFinished;
            stories.StoryPointStateChanged -= SetStateBasedOnStoryThreads;
        };
    }

    private IEnumerator Load()
    {
        yield return _pool.Load();
        yield return Asset.LoadGroupAsync<AudioClip, Assets.Activities.Phonemes>(_owner.Scope);
        _isLoaded = true;
        SetStateBasedOnStoryThreads(null);
    }

    private void AreaEntered(Area area)
    {
        // The trail of the last area must not show while the new word loads.
        _inValidArea = false;
        _preparing?.Delete();
        _preparing = NewCoroutine(() => PrepareFor(area));
    }

    private IEnumerator PrepareFor(Area area)
    {
        yield return LoadCurriculumWordAssets();
        IsRebuildPending = true;
        _inValidArea = IsTrailArea(area.AreaName);
    }

    private void ActivityFinished(ActivitySequence sequence)
    {
        if (sequence.MainLoop.IsCustomArea || AreaManager.Instance?.Current?.ActivityLauncherManager is not { } launchers)
            return;
        launchers.Established += Established;

        void Established()
        {
            launchers.Established -= Established;
            IsRebuildPending = true;
        }
    }

    private void SetStateBasedOnStoryThreads(StoryPoint? changed)
    {
        if (!StoryThreads.Instance.All.Exists(static thread => thread is { State: StoryState.Current, IsDefaultActorThread: false }))
            return;
        IsRebuildPending = true;
        SetActive(true);
    }

    /// <param name="blocker">The transient that hides the trail, if there is one. The trail stays hidden until it is deleted.</param>
    private bool ShouldBeVisible(out Transient? blocker)
    {
        blocker = FindBlocker();
        return blocker == null && _inValidArea && FinalCamera.Instance!.DrawUI;
    }

    private Transient? FindBlocker()
    {
        if (IsNotNullAndNotDeleted(_disabled))
            return _disabled;
        if (FindBlockingScreen() is { } screen)
            return screen;
        if (RewardHatSequence.Instance is { IsDeleted: false } hatReward)
            return hatReward;
        if (ActivityManager.Instance?.Current is { } activity)
            return activity;
        if (DialogueManager.Instance?.Dialogue is { } dialogue)
            return dialogue;
        if (ScreenManager.Current is LoadingScreen or StickerBookScreen or LearningJourneyScreen)
            return ScreenManager.Current;
        VisibleBlockers.RemoveAll(static blocker => blocker.IsDeleted);
        return VisibleBlockers.Count > 0 ? VisibleBlockers[^1] : null;
    }

    /// <summary>Grows, collects and draws the crumbs of the trail.</summary>
    /// <returns>The distance from the player to the nearest crumb.</returns>
    private float UpdateCrumbs()
    {
        var nearest = float.MaxValue;
        var npc = _goal.WalkingNpc;
        Crumb? nextLetter = null;
        for (var i = _trailCrumbs.Count - 1; i >= 0; i--)
        {
            var crumb = _trailCrumbs[i];
            if (npc != null && Vector3.Distance(crumb.Position, npc.Position) < Spacing)
            {
                FreeUpAt(i);
                continue;
            }

            nextLetter ??= crumb.Type == CrumbType.Phoneme ? crumb : null;
            crumb.Size = float.Min(1, crumb.Size + Clock.Delta * crumb.ScaleSpeed);
            var distance = Vector3.Distance(crumb.Position, _owner.Position);
            if (distance < nearest)
            {
                nearest = distance;
                // The player has already passed the crumbs before this one.
                while (_trailCrumbs.Count > i + 1)
                    CollectCrumb(_trailCrumbs.Count - 1, handleAudio: false);
            }

            if (distance < CollectDistance)
                CollectCrumb(i, handleAudio: true);
            else if (DrawCrumb(crumb, pulses: crumb == nextLetter))
                _visibleCrumbs.Add(crumb);
        }

        _anyDotVisible |= _visibleCrumbs.Count > 0;
        return nearest;
    }

    private void CollectCrumb(int index, bool handleAudio)
    {
        var crumb = _trailCrumbs[index];
        crumb.ScaleSpeed *= PickUpScaleSpeedMultiplier;
        _trailCrumbs.RemoveAt(index);
        _visibleCrumbs.Remove(crumb);
        _fadingCrumbs.Add(crumb);
        if (handleAudio)
            PlayPhonemeFor(crumb);
    }

    private void PlayPhonemeFor(Crumb crumb)
    {
        if (crumb is { IsVisible: true, AudioClip: { } sound })
            FMODEvent.PlayOneShotWithAudioClip(_owner.Scope, sound);
    }

    private void UpdateFadingCrumbs()
    {
        for (var i = _fadingCrumbs.Count - 1; i >= 0; i--)
        {
            var crumb = _fadingCrumbs[i];
            crumb.Size -= Clock.Delta * crumb.ScaleSpeed;
            DrawCrumb(crumb, pulses: false);
            if (crumb.Size <= 0)
                _fadingCrumbs.RemoveAt(i);
        }
    }

    /// <returns>Whether the crumb lies on screen, even if it is still too small to see.</returns>
    private bool DrawCrumb(Crumb crumb, bool pulses)
    {
        var isOnScreen = IsWithinCanvasBorder(crumb.Position, DrawBorderPercent);
        if (!isOnScreen || crumb.Size <= 0)
        {
            _pool.Free(crumb);
            return isOnScreen;
        }

        var isLetter = crumb.Type == CrumbType.Phoneme && HasPhonics;
        var physical = crumb.Physical ??= _pool.Take();
        physical.Position = crumb.Position + Vector3.UnitY * (isLetter ? LetterHeightOffset : 0);
        physical.LocalScale = new Vector3(crumb.Size);
        physical.Rotation = Rotations.Looking(crumb.Position - GameCamera.VirtualCameraRender.Transform.Position, Vector3.UnitY);
        if (isLetter)
        {
            physical.SetAsLetter(crumb.Text, crumb.Color);
            physical.EnableAnimator(pulses && crumb.IsVisible);
        }
        else if (crumb.Type == CrumbType.Icon && _curriculumWordAssets?.Texture is { } picture)
        {
            physical.SetAsIcon(picture);
        }
        else
        {
            physical.SetAsDot();
        }

        return true;
    }

    private void FreeUpAt(int index)
    {
        _pool.Free(_trailCrumbs[index]);
        _trailCrumbs.RemoveAt(index);
    }

    private void FreeUp(List<Crumb> crumbs)
    {
        foreach (var crumb in crumbs)
            _pool.Free(crumb);
        crumbs.Clear();
    }
}
