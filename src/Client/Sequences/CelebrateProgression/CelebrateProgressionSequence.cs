/*
 * Plays a dance in front of a close-up camera while the crown display moves from one progression
 * to another. Run leads from start to end: it holds the player and the settings button, waits for
 * the avatar to turn, and hands Dance and Rest as callbacks to the crown display. Those two share
 * the sparkle effect, which Dance spawns and Rest deletes. What HoldEverything changes is put back
 * by a handler on Deleted, not by Run.
 */
using System.Collections;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Screens.Common;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Sequences.CelebrateProgression;

/// <summary>The avatar dances in a close-up while the crowns fill on its head. It runs for whoever creates it; no flow of the game does.</summary>
public sealed class CelebrateProgressionSequence(int initialProgression, int currentProgression)
    : SequenceScope<CelebrateProgressionSequence>(keepScreenActive: false)
{
    public const int Threshold = 10;

    private const int BreathMs = 1000;
    private const int DanceMs = 2000;
    private const Client.Assets.Common.Effects Sparkle = Client.Assets.Common.Effects.PlayerXPGainEffect;

    private static readonly Animation[] Cheers =
        [Moves.Cheer1, Moves.Cheer2, Moves.Cheer3, Moves.Cheer4, Moves.Cheer5, Moves.Cheer6, Moves.Cheer7, Moves.Cheer8, Moves.Cheer9];

    private CelebrateProgressionCameraController _camera = null!;
    private Effect? _effect;

    /// <summary>Whether the progression has reached the next multiple of ten.</summary>
    public static bool PassThreshold(int initialProgression, int currentProgression, out int deltaProgression)
    {
        // The difference is set even when the result is false. Whole-number division counts the
        // full tens: 8 to 12 gives 1 > 0, so true with a difference of 4, while 10 to 19 gives 1 >
        // 1, so false with a difference of 9.
        deltaProgression = currentProgression - initialProgression;
        return currentProgression / Threshold > initialProgression / Threshold;
    }

    /// <summary>Does nothing, because the celebration is switched off.</summary>
    public static void DebugPreview()
    {
    }

    protected override void CreatePhysicals()
    {
        Effect.Initialize(this, Sparkle);
        _camera = new CelebrateProgressionCameraController(this);
    }

    protected override IEnumerator Run()
    {
        var ui = CommonUI.Instance!;
        // Must come before SetVisible below, because it notes the display mode that is to return
        // at the end.
        HoldEverything(ui);
        if (Avatar.Player.DismissWorldActivity())
            yield return Cinecamera.LerpDuration;
        yield return Avatar.FaceActivityCamera();
        yield return BreathMs;

        CommonUI.SetVisible(CommonUI.DisplayMode.MainWithoutBottom);
        _camera.Instantiate(Avatar.Player.Position, Avatar.Player.Rotation);
        ui.UICrowns!.UpdateCrowns(initialProgression);
        yield return ui.UICrowns.RunCrownSequence(initialProgression, currentProgression - initialProgression, Dance, Rest);
        Rest();
        yield return BreathMs;
        _camera.Delete(LerpMode.Smooth);
    }

    /// <summary>All is put back when the sequence ends, however that comes.</summary>
    private void HoldEverything(CommonUI ui)
    {
        var legs = Avatar.Player.Controller;
        var mode = CommonUI.CurrentDisplayMode;
        var hadSettings = ui.SettingButtonEnabled;
        // Moving may already be denied for another reason, so the old value is kept; writing false
        // at the end would lift that denial too.
        var wasHeld = legs.DenialOfMoving;
        ui.SettingButtonEnabled = false;
        legs.DenialOfMoving = true;
        Deleted += _ =>
        {
            ui.SettingButtonEnabled = hadSettings;
            legs.DenialOfMoving = wasHeld;
            CommonUI.SetVisible(mode);
        };
    }

    private void Dance()
    {
        Avatar.Play(Moves.Dance3);
        _effect = Effect.Spawn(this, Sparkle, Avatar.Player);
        // The cheer is scheduled on the effect, not on the sequence, and follows two seconds after
        // the dance begins.
        _effect.NewScheduleOnce(DanceMs, static () => Avatar.Play(Cheers[Rand.NextInt(Cheers.Length)]));
    }

    private void Rest()
    {
        Avatar.Play(ActorAnimations.Default);
        // There is no effect if Dance has not run. Run also calls Rest itself after the crowns, so
        // the avatar returns to its default pose even without the callback.
        _effect?.Delete();
    }
}
