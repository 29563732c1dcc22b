using System;
using System.Collections;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Screens.Common;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Sequences.CelebrateProgression;

/// <summary>The avatar dances in a close-up while the crowns fill on its head. It runs for whoever creates it; no flow of the game does.</summary>
public sealed class CelebrateProgressionSequence : SequenceScope<CelebrateProgressionSequence>
{
    /// <summary>Whether <see cref="TryRun"/> celebrates at all.</summary>
    public const bool Enabled = false;

    public const float Threshold = 10;

    private const int BreathMs = 1000;
    private const int DanceMs = 2000;
    private const Client.Assets.Common.Effects Sparkle = Client.Assets.Common.Effects.PlayerXPGainEffect;

    private static readonly Animation[] Cheers =
        [Moves.Cheer1, Moves.Cheer2, Moves.Cheer3, Moves.Cheer4, Moves.Cheer5, Moves.Cheer6, Moves.Cheer7, Moves.Cheer8, Moves.Cheer9];

    private readonly int _initialProgression;
    private readonly int _deltaProgression;
    private CelebrateProgressionCameraController _cameraController = null!;
    private Effect? _effect;
    private bool _hasBegun;
    private bool _precedingPlayerDenialOfMoving;
    private bool _precedingSettingButtonEnabled;
    private CommonUI.DisplayMode _precedingCommonUIMode;

    /// <param name="deltaProgression">How far the crowns fill.</param>
    public CelebrateProgressionSequence(int initialProgression, int currentProgression, int deltaProgression) : base(keepScreenActive: false)
    {
        _initialProgression = initialProgression;
        _deltaProgression = deltaProgression;
    }

    /// <summary>Ends at once, because the celebration is switched off.</summary>
    public static IEnumerator TryRun(int initialProgression, int currentProgression)
    {
        yield break;
    }

    /// <summary>Does nothing, because the celebration is switched off.</summary>
    public static void DebugPreview()
    {
    }

    /// <summary>Whether the progression has reached the next multiple of ten.</summary>
    public static bool PassThreshold(int initialProgression, int currentProgression, out int deltaProgression)
    {
        deltaProgression = currentProgression - initialProgression;
        return MathF.Ceiling((initialProgression + 1) / Threshold) * Threshold <= currentProgression;
    }

    /// <summary>Gives the controls and the view back and ends the sequence.</summary>
    public void Revert(bool keepCommonUIVisible)
    {
        if (_hasBegun)
        {
            _hasBegun = false;
            PutEverythingBack(keepCommonUIVisible);
        }

        Delete();
    }

    protected override void CreatePhysicals()
    {
        Effect.Initialize(this, Sparkle, Client.Assets.Common.Effects.PlayerLevelUpEffect);
        _cameraController = new CelebrateProgressionCameraController(this);
    }

    protected override IEnumerator Run()
    {
        HoldEverything();
        if (Avatar.Player.DismissWorldActivity())
            yield return Cinecamera.LerpDuration;
        yield return Avatar.FaceActivityCamera();
        yield return BreathMs;

        _precedingCommonUIMode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.MainWithoutBottom);
        _cameraController.Instantiate(Avatar.Player.Position, Avatar.Player.Rotation);
        var crowns = CommonUI.Instance!.UICrowns!;
        crowns.UpdateCrowns(_initialProgression);
        yield return crowns.RunCrownSequence(_initialProgression, _deltaProgression, Dance, Rest);
        Avatar.Play(ActorAnimations.Default);
        yield return BreathMs;
    }

    protected override void End() => Revert(keepCommonUIVisible: false);

    private void HoldEverything()
    {
        var controls = CommonUI.Instance!;
        _hasBegun = true;
        _precedingCommonUIMode = CommonUI.CurrentDisplayMode;
        _precedingSettingButtonEnabled = controls.SettingButtonEnabled;
        _precedingPlayerDenialOfMoving = Avatar.Player.Controller.DenialOfMoving;
        controls.SettingButtonEnabled = false;
        Avatar.Player.Controller.DenialOfMoving = true;
    }

    private void PutEverythingBack(bool keepCommonUIVisible)
    {
        if (_cameraController.IsInstatiated)
            _cameraController.Delete(LerpMode.Smooth);
        _effect?.Delete();
        if (Avatar.Player is { IsDeleted: false } player)
        {
            Avatar.Play(ActorAnimations.Default);
            player.Controller.DenialOfMoving = _precedingPlayerDenialOfMoving;
        }

        if (CommonUI.Instance is not { } controls)
            return;
        if (!keepCommonUIVisible)
            CommonUI.SetVisible(_precedingCommonUIMode);
        controls.SettingButtonEnabled = _precedingSettingButtonEnabled;
        controls.UpdateStats();
    }

    private void Dance()
    {
        Avatar.Play(Moves.Dance3);
        _effect = Effect.Spawn(this, Sparkle, Avatar.Player, deleteWhenFinished: true);
        NewScheduleOnce(DanceMs, static () => Avatar.Play(Cheers[Rand.NextInt(Cheers.Length)]));
    }

    private void Rest()
    {
        Avatar.Play(ActorAnimations.Default);
        _effect?.Delete();
    }
}
