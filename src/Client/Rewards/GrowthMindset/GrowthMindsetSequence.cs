using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Animations.Activities.GMSequence.Camera.GMCameraController;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using Sounds = Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence;

namespace Client.Sequences.GrowthMindset;

/// <summary>The cutscene in which the tutor comments on the child's effort, after the first activity and then after every third or fourth.</summary>
public sealed class GrowthMindsetSequence(bool effort) : SequenceScope<GrowthMindsetSequence>(keepScreenActive: true)
{
    /// <summary>The name of the flag that counts the activities. Not used at present.</summary>
    public const string StateCountKey = nameof(InGameFlags.GrowthMindset_HitCount);

    /// <summary>The name of the flag with the count at which the sequence is due. Not used at present.</summary>
    public const string StateTriggerKey = nameof(InGameFlags.GrowthMindset_NextTrigger);

    /// <summary>The time from the start of the tutor's swing to its sound, in seconds.</summary>
    public const float DelayForMonkeyEntranceSound = 0.25f;

    /// <summary>Not used at present: the backdrop appears with the swing.</summary>
    public const float DelayForRainbowBackgroundEntrance = 0.26f;

    /// <summary>The length of the tutor's exit in seconds.</summary>
    public const float MonkeyExitTimeAnim = 1.75f;

    public const string GMEffortPrefix = "GM_Effort";
    public const string GMEffortlessPrefix = "GM_Effortless";

    private const int ActivitiesBetween = 3;
    private const float FieldOfViewDegrees = 30;
    private const int CameraBlendMs = 1000;
    private const float TalkCrossfadeSeconds = 0.3f;

    /// <summary>The time after which the world's light probes, if there are any, no longer light the tutor, who is then in front of the backdrop.</summary>
    private const float LightProbesOffSeconds = 0.25f;

    private static readonly CameraBlend BlendIn = new(BlendStyle.HardIn, 0.95f);
    private static readonly Vector3 MonkeyOffset = new(-1, 0, 0.5f);
    private static readonly HashSet<object> UsedLines = [];

    private CameraOffset _cameraOffset = null!;
    private MonkeyRope _rope = null!;
    private Background1 _background = null!;
    private AnimatorAsset _cameraController = null!;
    private Cinecamera _camera = null!;
    private RainbowStage _stage = null!;
    private FMODEvent _slideInSound = null!;
    private FMODEvent _backgroundEnterSound = null!;
    private object? _effectiveFeedback;
    private object? _ineffectiveFeedback;

    public Monkey Monkey { get; private set; } = null!;

    /// <summary>Counts an activity, and plays the sequence if it is due.</summary>
    public static IEnumerator TryRun(bool effort)
    {
        if (CountActivity(Pellora.WorldService!.FlagStore))
            yield return new GrowthMindsetSequence(effort);
    }

    /// <summary>Plays the sequence without counting an activity.</summary>
    public static void DebugPreview() => _ = new GrowthMindsetSequence(effort: true);

    /// <summary>Counts an activity. Returns whether the sequence is due: after the first activity, and then after every third or fourth.</summary>
    internal static bool CountActivity(IInGameFlagStore flags)
    {
        var count = flags.GetValue(InGameFlags.GrowthMindset_HitCount, 0);
        var next = flags.GetValue(InGameFlags.GrowthMindset_NextTrigger, 0);
        flags.Set(InGameFlags.GrowthMindset_HitCount, count + 1);
        if (next <= count)
            flags.Set(InGameFlags.GrowthMindset_NextTrigger, count + ActivitiesBetween + (next == count && Rand.NextBool(0.5f) ? 1 : 0));
        return next == count;
    }

    /// <summary>Picks a random line for the tutor. No line is repeated before all others of its type have been used.</summary>
    /// <returns>The sound key, or null if the current language has no such line. The tutor is then silent.</returns>
    internal static object? PickLine(bool effort)
    {
        var lines = Enum.GetValues(TutorVoice.Lines).Cast<object>().Where(line => Fits(line.ToString()!)).ToList();
        if (lines.Count == 0)
            return null;
        if (lines.TrueForAll(UsedLines.Contains))
            UsedLines.ExceptWith(lines);
        var picked = Rand.RandomItem(lines.FindAll(static line => !UsedLines.Contains(line)));
        UsedLines.Add(picked);
        return picked;

        bool Fits(string name) =>
            name.StartsWith(GMEffortPrefix, StringComparison.Ordinal) && name.StartsWith(GMEffortlessPrefix, StringComparison.Ordinal) != effort;
    }

    protected override void CreatePhysicals()
    {
        _slideInSound = new FMODEvent(Sounds.monkeyslidein, this, fadeOutOnStop: true);
        _backgroundEnterSound = new FMODEvent(Sounds.bgshowup, this, fadeOutOnStop: true);
        _effectiveFeedback = PickLine(effort: true);
        _ineffectiveFeedback = PickLine(effort: false);
        Monkey = new Monkey(this);
        _cameraOffset = new CameraOffset(this);
        _rope = new MonkeyRope(this);
        _background = new Background1(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        var controller = Client.Assets.Sequences.GrowthMindset.Physicals.Camera.GMCameraController;
        yield return Asset.LoadAsync<AnimatorAsset>(controller, this, loaded => _cameraController = loaded);
        yield return base.LoadAllContent();
        yield return _slideInSound.Loading;
        yield return _backgroundEnterSound.Loading;
    }

    protected override IEnumerator Run()
    {
        yield return SetUpCamera();
        _camera.PlayAnimation(_cameraController, GMCameraControllerAnimations.GMCameraStart);
        var swing = SwingIn();
        StartRainbow();
        yield return DelayForMonkeyEntranceSound;
        _slideInSound.Play();
        yield return swing;

        // The camera now shows only the tutor.
        RewardedPlayer.Play(ActorAnimations.Default);
        _stage.Release(RewardedPlayer.Player);
        Monkey.PlayAnimation(MonkeyControllerAnimations.TalkIdlePositive1, crossfadeDuration: TalkCrossfadeSeconds);
        if ((effort ? _effectiveFeedback : _ineffectiveFeedback) is { } feedback)
        {
            var voice = FMODEvent.PlayOneShot(this, feedback);
            Monkey.ActorController.Animator.SpeakWhile(voice);
            yield return voice;
        }

        Monkey.PlayAnimation(MonkeyControllerAnimations.GmExit);
        _rope.PlayRopeSwingOut();
        _background.StopEmittingParticles();
        yield return MonkeyExitTimeAnim;

        _rope.SetActive(false);
        Monkey.SetActive(false);
        RestoreCamera();
        var wipe = _background.WipeOut();
        if (GameManager.Mode != GameMode.LearningJourney)
            CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        yield return wipe;

        _stage.Delete();
        _background.SetActive(false);
        _camera.Delete(LerpMode.Smooth);
    }

    private IEnumerator SetUpCamera()
    {
        yield return RewardedPlayer.FaceActivityCamera();
        _cameraOffset.Instantiate(RewardedPlayer.Player.Position, RewardedPlayer.Player.Rotation, Vector3.One);
        var parent = _cameraOffset.Layout.GMCameraTransform;
        _camera = new Cinecamera(this, "GM Camera", parent.Position, parent.Rotation, BlendIn, FieldOfViewDegrees);
        _camera.SetParentAndReset(parent);
        ActivityManager.Instance?.Current?.MainLoop.ActivityCamera?.Delete(LerpMode.Snap);
        yield return CameraBlendMs;
    }

    private void StartRainbow()
    {
        _backgroundEnterSound.Play();
        _background.Instantiate();
        _background.Init(_camera, withGlow: effort);
        _stage = SetDependant(new RainbowStage(this, _camera, [RewardedPlayer.Player, Monkey, _background]));
        NewScheduleOncef(LightProbesOffSeconds, () => Monkey.SetLightProbesInfluence(false));
    }

    /// <summary>Returns to the world's camera while the backdrop still covers the view.</summary>
    private void RestoreCamera()
    {
        var worldView = GameCamera.Cinecamera;
        _stage.ShowWorld();
        _camera.RemoveAnimator();
        _camera.SetParentAndReset(worldView.SceneObject);
        _background.AdaptToFieldOfView(_camera.FieldOfView, worldView.FieldOfView);
        _camera.FieldOfView = worldView.FieldOfView;
        RewardedPlayer.Player.LookAt(worldView.Position, tween: false);
    }

    private Transient SwingIn()
    {
        var player = RewardedPlayer.Player;
        RewardedPlayer.Play(StudentAnimControllerAnimations.GmReaction);
        Monkey.Instantiate(player.Position, player.Rotation);
        Monkey.ActorController.SetAgentActive(false);
        Monkey.Position = player.Position + Vector3.Transform(MonkeyOffset, player.Rotation);
        _rope.Instantiate();
        _rope.SetParentAndReset(Monkey.SceneObject);
        _rope.PlayRopeSwingIn();
        return Monkey.NewAnimation(MonkeyControllerAnimations.GmSwingIn);
    }
}
