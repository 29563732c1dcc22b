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

/// <summary>The cutscene in which a launcher offers its activity. It loops until the player answers, and has an ending for each answer.</summary>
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
    private readonly SceneObject _cutscene;
    private readonly TimelineDirector _director;
    private readonly Player _player = GameWorldRuntime.Player;
    private Transform? _playerParent;
    private Transform? _launcherParent;
    private bool _confirmed;

    private ActivityLauncherSequence(ActivityLauncherPhysical launcher, SceneObject cutscene) : base(keepScreenActive: false)
    {
        _launcher = launcher;
        _cutscene = cutscene;
        _director = cutscene.Get<TimelineDirector>()!;
        if (cutscene.Find(KCameraContainer) is { } container)
            CreateCamera(container);
        foreach (var output in _director.Outputs.Where(static output => output.Track.Name.StartsWith("Player", StringComparison.Ordinal)))
            output.Target = _player.SceneObject;
    }

    public event Action? Confirmed;

    public event Action? Cancelled;

    public static ActivityLauncherSequence? Current { get; private set; }

    /// <summary>The player's position before the cutscene, or null until the cutscene has started.</summary>
    public GeTransform? OriginalPlayerTransform { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Creates the sequence, which starts as soon as it has loaded.</summary>
    /// <param name="launcher">The launcher that offers its activity.</param>
    /// <param name="cutscene">The object with the cutscene's timeline.</param>
    /// <param name="confirmed">Called when the player has accepted, after the ending.</param>
    /// <param name="cancelled">Called when the player has declined, after the ending.</param>
    public static ActivityLauncherSequence Create(ActivityLauncherPhysical launcher, SceneObject cutscene, Action confirmed, Action cancelled)
    {
        var sequence = new ActivityLauncherSequence(launcher, cutscene) { Confirmed = confirmed, Cancelled = cancelled };
        Current = sequence;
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

    /// <summary>Returns the signals that a cutscene lacks. The content build uses it for validation.</summary>
    public static IEnumerable<string> FindMissingSignals(SceneObject cutscene)
    {
        var reactions = cutscene.Get<SignalReactions>();
        var markers = cutscene.Get<TimelineDirector>()?.Timeline?.Tracks[0].Markers ?? [];
        return Signals.Where(signal => reactions?[signal] == null || markers.All(marker => marker.Name != signal));
    }

    /// <summary>Plays the cutscene with its question. It is called when the scope has loaded.</summary>
    public IEnumerator RunSequence()
    {
        AttachToCutscene();
        var introduction = NewTransient();
        SubscribeToSignal(KPromptShow, introduction, introduction.Delete);
        _director.Play();
        yield return introduction;

        var prompt = SetDependant(YesNoPrompt.Create());
        prompt.SnapButtonGroupToTheBottom();
        ShowTopic(prompt);
        prompt.Confirmed += () => _confirmed = true;
        SubscribeToSignal(KPromptShowFinished, prompt, () => JumpTo(KPromptShow));
        yield return prompt;

        var ending = NewTransient();
        SubscribeToSignal(_confirmed ? KPromptConfirmedFinished : KPromptCancelledFinished, ending, () =>
        {
            // Otherwise the timeline would continue with the other ending.
            _director.Pause();
            ending.Delete();
        });
        JumpTo(_confirmed ? KPromptConfirmed : KPromptCancelled);
        yield return ending;

        (_confirmed ? Confirmed : Cancelled)?.Invoke();

        // If the activity is in another area, the last frame stays visible until the transition covers it.
        if (_confirmed && ActivityManager.Instance?.Current is { MainLoop.IsCustomArea: true })
            AreaManager.Instance!.PreExitAreaBit += CleanupSequence;
        else
            yield return CleanupSequence();
    }

    /// <summary>Ends the sequence: stops the timeline, and gives the player and the launcher back to their former parents.</summary>
    /// <remarks>An accepted activity will later return the player to the original position.</remarks>
    public IEnumerator CleanupSequence()
    {
        _director.Time = 0;
        _director.Resume();
        yield return null;
        _director.Stop();
        _launcher.Transform.SetParent(_launcherParent);
        _player.Transform.SetParent(_playerParent);
        // If the activity has made the avatar static, its agent must stay inactive.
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

    /// <summary>Makes the player and the launcher children of the cutscene, so that they move with it.</summary>
    private void AttachToCutscene()
    {
        _player.Controller.SetAgentActive(false);
        OriginalPlayerTransform = new GeTransform(_player.Position, _player.Rotation);
        _playerParent = _player.Transform.Parent;
        if (_cutscene.Find(KPlayerContainer) is { } playerContainer)
            _player.SetParentAndReset(playerContainer);

        // Some launchers are the root object of the cutscene, which cannot be its own child.
        _launcherParent = _launcher.Transform.Parent;
        if (_launcher.SceneObject != _cutscene && _cutscene.Find(KLauncherContainer) is { } launcherContainer)
            _launcher.SetParent(launcherContainer);
    }

    /// <summary>Shows a picture of the launcher without the player, who may be its child during the cutscene.</summary>
    private void ShowTopic(YesNoPrompt prompt)
    {
        var seat = _player.Transform.Parent;
        _player.Transform.SetParent(_playerParent);
        prompt.ShowTopic(_launcher.SceneObject);
        _player.Transform.SetParent(seat);
    }

    /// <summary>Handles a signal of the timeline until the owner is deleted.</summary>
    private void SubscribeToSignal(string signal, Transient owner, Action handler)
    {
        var reaction = _cutscene.Get<SignalReactions>()?[signal] ?? throw new KeyNotFoundException($"{_cutscene.Name} does not handle the signal {signal}");
        reaction.Raised += handler;
        owner.Deleted += _ => reaction.Raised -= handler;
    }

    private void JumpTo(string signal) => _director.Time = _director.Timeline!.Tracks[0].Markers.First(marker => marker.Name == signal).Time;
}
