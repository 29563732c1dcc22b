/*
 * Stages a short celebration: the avatar turns to the camera and dances while the crown display
 * counts up from a starting value. `Run` first saves and blocks the controls, then hands `Dance`
 * and `StopDancing` to the crown display as callbacks. `End` and outside callers both go through
 * `Revert`, which puts the saved state back once and deletes the sequence. What gets restored
 * depends on how far `Run` had come.
 */
using System;
using System.Collections;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Screens.Common;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Sequences.CelebrateProgression;

/// <summary>The celebration in which the avatar dances while the crowns fill up above its head. Not used at present.</summary>
public sealed class CelebrateProgressionSequence : SequenceScope<CelebrateProgressionSequence>
{
    /// <summary>Whether the celebration is enabled. Not used at present: <see cref="TryRun"/> does nothing in any case.</summary>
    public const bool Enabled = false;

    /// <summary>
    /// A float, so that `PassThreshold` divides with fractions: 15 / `Threshold` is 1.5, where
    /// whole numbers would give 1 and leave nothing to round up.
    /// </summary>
    public const float Threshold = 10;

    private const int PauseMs = 1000;
    private const int DanceMs = 2000;
    private const Client.Assets.Common.Effects Sparkle = Client.Assets.Common.Effects.PlayerXPGainEffect;

    private static readonly Animation[] Cheers =
        [Moves.Cheer1, Moves.Cheer2, Moves.Cheer3, Moves.Cheer4, Moves.Cheer5, Moves.Cheer6, Moves.Cheer7, Moves.Cheer8, Moves.Cheer9];

    private readonly int _initialProgression;
    private readonly int _deltaProgression;
    private CelebrateProgressionCameraController _cameraController = null!;
    private Effect? _effect;
    private bool _hasStarted;
    private bool _precedingPlayerDenialOfMoving;
    private bool _precedingSettingButtonEnabled;
    /// <summary>
    /// Stays null until `Run` changes the display mode, which tells `Restore` that there is no mode
    /// to put back.
    /// </summary>
    private CommonUI.DisplayMode? _precedingCommonUIMode;

    /// <param name="initialProgression">The progression at which the crowns start.</param>
    /// <param name="currentProgression">The current progression, which is not used.</param>
    /// <param name="deltaProgression">The progression by which the crowns fill up.</param>
    public CelebrateProgressionSequence(int initialProgression, int currentProgression, int deltaProgression) : base(keepScreenActive: false)
    {
        _initialProgression = initialProgression;
        _deltaProgression = deltaProgression;
    }

    /// <summary>Does nothing, because the celebration is disabled.</summary>
    public static IEnumerator TryRun(int initialProgression, int currentProgression)
    {
        yield break;
    }

    /// <summary>Does nothing, because the celebration is disabled.</summary>
    public static void DebugPreview()
    {
    }

    /// <summary>Whether the progression has reached or passed another multiple of <see cref="Threshold"/>. Not used at present.</summary>
    public static bool PassThreshold(int initialProgression, int currentProgression, out int deltaProgression)
    {
        // Set whatever the result is, and negative if the progression has dropped.
        deltaProgression = currentProgression - initialProgression;
        // The 1 added makes a start on a multiple aim for the next one. From 10, the target is
        // ceiling(1.1) * 10 = 20, so 19 gives false and 20 gives true. From 9, it is ceiling(1.0)
        // * 10 = 10.
        return MathF.Ceiling((initialProgression + 1) / Threshold) * Threshold <= currentProgression;
    }

    /// <summary>Restores the controls and the camera, and ends the sequence.</summary>
    public void Revert(bool keepCommonUIVisible)
    {
        if (_hasStarted)
        {
            // Cleared before restoring, so that a further call goes straight to `Delete` and can't
            // overwrite later changes to the controls.
            _hasStarted = false;
            Restore(keepCommonUIVisible);
        }

        Delete();
    }

    protected override void CreatePhysicals()
    {
        Effect.Initialize(this, Sparkle);
        _cameraController = new CelebrateProgressionCameraController(this);
    }

    protected override IEnumerator Run()
    {
        BlockControls();
        // Waits for the camera blend only if there was an activity to dismiss.
        if (RewardedPlayer.Player.DismissWorldActivity())
            yield return Cinecamera.LerpDuration;
        yield return RewardedPlayer.FaceActivityCamera();
        yield return PauseMs;

        _precedingCommonUIMode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.MainWithoutBottom);
        _cameraController.Instantiate(RewardedPlayer.Player.Position, RewardedPlayer.Player.Rotation);
        var crowns = CommonUI.Instance!.UICrowns!;
        // Shows the starting value first, so that the crowns fill up from there and not from what
        // was displayed before.
        crowns.UpdateCrowns(_initialProgression);
        yield return crowns.RunCrownSequence(_initialProgression, _deltaProgression, Dance, StopDancing);
        RewardedPlayer.Play(ActorAnimations.Default);
        yield return PauseMs;
    }

    protected override void End() => Revert(keepCommonUIVisible: false);

    private void BlockControls()
    {
        var controls = CommonUI.Instance!;
        _hasStarted = true;
        // The old values must be read before the two assignments below. A player who was already
        // barred from moving therefore remains so afterwards.
        _precedingSettingButtonEnabled = controls.SettingButtonEnabled;
        _precedingPlayerDenialOfMoving = RewardedPlayer.Player.Controller.DenialOfMoving;
        controls.SettingButtonEnabled = false;
        RewardedPlayer.Player.Controller.DenialOfMoving = true;
    }

    /// <summary>
    /// Runs only after `BlockControls`, but possibly before the camera, the effect or the display
    /// mode was set up, and when the player or the common UI is already gone. Each part is
    /// therefore checked separately.
    /// </summary>
    private void Restore(bool keepCommonUIVisible)
    {
        if (_cameraController.IsInstatiated)
            _cameraController.Delete(LerpMode.Smooth);
        _effect?.Delete();
        if (RewardedPlayer.Player is { IsDeleted: false } player)
        {
            RewardedPlayer.Play(ActorAnimations.Default);
            player.Controller.DenialOfMoving = _precedingPlayerDenialOfMoving;
        }

        if (CommonUI.Instance is not { } controls)
            return;
        // With `keepCommonUIVisible`, the mode set by `Run` remains, but the settings button is
        // still restored.
        if (!keepCommonUIVisible && _precedingCommonUIMode is { } mode)
            CommonUI.SetVisible(mode);
        controls.SettingButtonEnabled = _precedingSettingButtonEnabled;
        controls.UpdateStats();
    }

    private void Dance()
    {
        RewardedPlayer.Play(Moves.Dance3);
        _effect = Effect.Spawn(this, Sparkle, RewardedPlayer.Player, deleteWhenFinished: true);
        NewScheduleOnce(DanceMs, static () => RewardedPlayer.Play(Rand.RandomItem(Cheers)));
    }

    private void StopDancing()
    {
        RewardedPlayer.Play(ActorAnimations.Default);
        _effect?.Delete();
    }
}
