using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.ActivityLauncher;

/// <summary>The little film in which a launcher asks its question: it loops while the child decides, and has an end for either answer.</summary>
public sealed class ActivityLauncherSequence : Scope
{
    public const string KPromptShow = "StartActivityPromptShow";
    public const string KPromptShowFinished = "StartActivityPromptShowFinished";
    public const string KPromptConfirmed = "StartActivityPromptConfirmed";
    public const string KPromptConfirmedFinished = "StartActivityPromptConfirmedFinished";
    public const string KPromptCancelled = "StartActivityPromptCancelled";
    public const string KPromptCancelledFinished = "StartActivityPromptCancelledFinished";
    public const string KPlayerContainer = "PlayerContainer";
    public const string KCameraContainer = "CameraContainer";
    public const string KLauncherContainer = "LauncherContainer";

    private static readonly string[] Signals =
        [KPromptShow, KPromptShowFinished, KPromptConfirmed, KPromptConfirmedFinished, KPromptCancelled, KPromptCancelledFinished];

    private readonly ActivityLauncherPhysical _launcher;
    private readonly SceneObject _film;
    private readonly TimelineDirector _director;
    private readonly Player _player = GameWorldRuntime.Player;
    private Transform? _playerParent;
    private Transform? _launcherParent;
    private bool _confirmed;

    private ActivityLauncherSequence(ActivityLauncherPhysical launcher, SceneObject film) : base(keepScreenActive: false)
    {
        _launcher = launcher;
        _film = film;
        _director = film.Get<TimelineDirector>()!;
        if (film.Find(KCameraContainer) is { } container)
            CreateCamera(container);
        foreach (var output in _director.Outputs.Where(static output => output.Track.Name.StartsWith("Player", StringComparison.Ordinal)))
            output.Target = _player.SceneObject;
    }

    public event Action? Confirmed;

    public event Action? Cancelled;

    public static ActivityLauncherSequence? Current { get; private set; }

    /// <summary>Where the child stood before the film moved it; null until that has begun.</summary>
    public GeTransform? OriginalPlayerTransform { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    public static ActivityLauncherSequence Create(ActivityLauncherPhysical launcher, SceneObject film, Action confirmed, Action cancelled)
    {
        var sequence = Current = new ActivityLauncherSequence(launcher, film) { Confirmed = confirmed, Cancelled = cancelled };
        var blockers = sequence._player.Controller.InteractBlockers;
        blockers.Add(sequence);
        var trail = BreadCrumbs.Instance?.VisibleBlockers;
        trail?.Add(sequence);
        sequence.Deleted += _ =>
        {
            blockers.Remove(sequence);
            trail?.Remove(sequence);
            AreaManager.Instance?.PreExitAreaBit -= sequence.CleanupSequence;
            Current = null;
        };
        return sequence;
    }

    /// <summary>Returns the signals that a film lacks, so that the content build can refuse it.</summary>
    public static IEnumerable<string> FindMissingSignals(SceneObject film)
    {
        var reactions = film.Get<SignalReactions>();
        var markers = film.Get<TimelineDirector>()?.Timeline?.Tracks[0].Markers ?? [];
        return Signals.Where(signal => reactions?[signal] == null || markers.All(marker => marker.Name != signal));
    }

    /// <summary>Plays the film and asks; starts by itself when the scope has loaded.</summary>
    public IEnumerator RunSequence()
    {
        TakePlaces();
        var asking = NewTransient();
        On(KPromptShow, asking, asking.Delete);
        _director.Play();
        yield return asking;

        var prompt = SetDependant(YesNoPrompt.Create());
        prompt.SnapButtonGroupToTheBottom();
        prompt.Confirmed += () => _confirmed = true;
        On(KPromptShowFinished, prompt, () => JumpTo(KPromptShow));
        yield return prompt;

        var ending = NewTransient();
        On(_confirmed ? KPromptConfirmedFinished : KPromptCancelledFinished, ending, () =>
        {
            // Or it would run on into the other end.
            _director.Pause();
            ending.Delete();
        });
        JumpTo(_confirmed ? KPromptConfirmed : KPromptCancelled);
        yield return ending;

        (_confirmed ? Confirmed : Cancelled)?.Invoke();

        // The last picture stays until the way to the activity's area has covered it.
        if (_confirmed && ActivityManager.Instance?.Current is { MainLoop.IsCustomArea: true })
            AreaManager.Instance!.PreExitAreaBit += CleanupSequence;
        else
            yield return CleanupSequence();
    }

    /// <summary>Puts everybody back where the film took them from.</summary>
    public IEnumerator CleanupSequence()
    {
        _director.Time = 0;
        _director.Resume();
        yield return null;
        _director.Stop();
        _launcher.Transform.SetParent(_launcherParent);
        _player.Transform.SetParent(_playerParent);
        // An activity that has made the avatar static needs it to stay where it is.
        if (!_player.Controller.IsStatic)
            _player.Controller.SetAgentActive(true);
        if (_confirmed)
            ActivityManager.Instance?.Current?.OverridePlayerOriginalPosition(OriginalPlayerTransform!.Position);
        Delete();
    }

    protected override void CreatePhysicals()
    {
    }

    protected override void PostLoad() => NewCoroutine(RunSequence);

    private void CreateCamera(SceneObject container)
    {
        var camera = new Cinecamera(this, "ActivityLauncherSequenceCamera", GameCamera.GetMainCamera(), LerpMode.Snap);
        camera.SetParentAndReset(container);
        if (container.GetBelow<Camera>(inactiveToo: true) is not [var authored, ..])
            return;
        camera.FieldOfView = authored.FieldOfView;
        camera.Position = authored.Transform.Position;
        camera.Rotation = authored.Transform.Rotation;
    }

    private void TakePlaces()
    {
        _player.Controller.SetAgentActive(false);
        OriginalPlayerTransform = new GeTransform(_player.Position, _player.Rotation);
        _playerParent = _player.Transform.Parent;
        if (_film.Find(KPlayerContainer) is { } seat)
            _player.SetParentAndReset(seat);

        // Some launchers are the film's own root object, which cannot be its own child.
        _launcherParent = _launcher.Transform.Parent;
        if (_launcher.SceneObject != _film && _film.Find(KLauncherContainer) is { } place)
            _launcher.SetParent(place);
    }

    /// <summary>Listens to a signal of the film for as long as something lives.</summary>
    private void On(string signal, Transient owner, Action handler)
    {
        var reaction = _film.Get<SignalReactions>()?[signal] ?? throw new KeyNotFoundException($"{_film.Name} does not pass on the signal {signal}");
        reaction.Raised += handler;
        owner.Deleted += _ => reaction.Raised -= handler;
    }

    private void JumpTo(string signal) => _director.Time = _director.Timeline!.Tracks[0].Markers.First(marker => marker.Name == signal).Time;
}
