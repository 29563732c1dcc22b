/*
 * Takes a thrown present from its landing to the handover of an outfit. PostInstantiate starts the
 * bounce and the loading of the picture's prefab together, and only when both have finished can a
 * tap through Interact start the Open coroutine. Open freezes the player through HoldPlayer, flies
 * the picture to them and then deletes the present. SetItem must have supplied the outfit and its
 * sprite before Open reads them.
 */
using System.Collections;
using System.Numerics;
using Client.Animations.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBoxAnimController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.GameData.Common;
using Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Sparks = Client.Assets.Sequences.GrowthMindset.Effects;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>A present that contains a new outfit. The player opens it with a tap.</summary>
public sealed class MysteryBox(Scope scope) : ThrownReward(scope)
{
    private const int SparkleDelayMs = 2000;
    private const int LidOpeningMs = 500;
    private const float ItemFlightSeconds = 2;
    private const int CatchingMs = 625;
    private const int LandingAttempts = 3;
    private const float MinimumStrideMetres = 0.5f;
    private const float MaximumStrideMetres = 1;
    private const float BounceSpeedFactor = 1.5f;

    private MysteryBoxLayout _layout = null!;
    private RewardItem _item = null!;
    private OutfitData _outfitData = null!;
    private Sprite _outfitSprite = null!;
    private Effect? _idleEffect;
    private bool _isSettled;
    private bool _isOpened;

    public override object PrefabKey => Assets.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox;

    protected override object[] Effects => [Sparks.GMItemGrabEffect, Sparks.GMPresentConfetti, Sparks.GMPresentSpawnEffect, Sparks.GMPresentIdleEffect];

    public override bool CanInteract() => !_isOpened;

    public void SetItem(OutfitData outfit, Sprite picture)
    {
        _outfitData = outfit;
        _outfitSprite = picture;
    }

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        // If the present is still bouncing, end the interaction, so that the next tap works.
        if (!_isSettled)
            EndInteraction();
        // The _isOpened check keeps a second tap from starting another Open coroutine while the
        // first one still runs.
        if (actor != RewardedPlayer.Player || !_isSettled || _isOpened)
            return;
        _isOpened = true;
        NewCoroutine(Open);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MysteryBoxLayout(SceneObject);
        _item = SetDependant(new RewardItem(Scope));
        // One to three strides of 0.5 to 1 m put the landing 0.5 to 3 m along the throw, apart
        // from the shifts to walkable ground.
        var landing = FindLanding(LandingAttempts, static _ => Rand.NextFloat(MinimumStrideMetres, MaximumStrideMetres), Npcs);
        var bounce = Bounce(_layout.MysteryBoxAnimator, MysteryBoxAnimControllerAnimations.Bounce, BounceSpeedFactor, landing);
        // The end of the bounce alone does not permit a tap, because Open instantiates the item
        // and needs its prefab loaded.
        NewBarrier(bounce, NewCoroutine(_item.Load)).Deleted += _ => _isSettled = true;
        Attach(Sparks.GMPresentSpawnEffect, Transform);
        // If the present is opened within these two seconds, Open finds no idle effect to delete,
        // so none may be attached afterwards.
        NewScheduleOnce(SparkleDelayMs, () => _idleEffect = _isOpened ? null : Attach(Sparks.GMPresentIdleEffect, Transform));
    }

    private IEnumerator Open()
    {
        _idleEffect?.Delete();
        var hold = HoldPlayer();
        RewardedPlayer.Player.LookAt(this, tween: true);
        Spawn(Sparks.GMPresentConfetti, Position);
        AnimationUtility.Play(_layout.MysteryBoxAnimator, MysteryBoxAnimControllerAnimations.Activate);
        yield return LidOpeningMs;

        var start = Position;
        // Without the height difference in the view direction, the picture stands upright even if
        // the camera looks down. The sprite is set afterwards, because the item creates its layout
        // only when instantiated.
        _item.Instantiate(start, Rotations.Looking((start - GameCamera.GetMainCamera().Transform.Position) with { Y = 0 }, Vector3.UnitY));
        _item.SetItemSprite(_outfitSprite);
        // Ownership is recorded before the flight, so an interruption from here on does not cost
        // the player the outfit.
        PlayerOutfitsOwn.Instance[_outfitData.Asset] = true;
        // The player's position is read again at each step, so the flight ends at the player. The
        // easing starts slowly: after 0.5 of 2 seconds, 4 × 0.25³, or about 6%, of the way is
        // covered.
        yield return AnimateFor(
            ItemFlightSeconds, progress => _item.Position = Vector3.Lerp(start, RewardedPlayer.Player.Position, Glidex.easeInOutCubic(0, 1, progress)));

        _item.Settle();
        // Only once: if the interaction has been cancelled meanwhile, nothing else would end the pose, and the player could not walk.
        RewardedPlayer.Player.PlayAnimationOnce(StudentAnimControllerAnimations.ItemCollect, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return CatchingMs;
        // The player is free again after about 3.1 s (500 ms, 2 s and 625 ms), without waiting for
        // the last sounds.
        hold.Delete();
        Spawn(Sparks.GMItemGrabEffect, RewardedPlayer.Player.Position + Vector3.UnitY / 2);
        _item.Delete();

        // Deleting the present would cut off its last sounds.
        while (AnimationSounds is { IsPlaying: true })
            yield return null;
        Delete();
    }

    /// <summary>Stops the player and hides the controls.</summary>
    /// <returns>A transient whose deletion, at the latest with the present, undoes this and ends the interaction.</returns>
    private Transient HoldPlayer()
    {
        var controller = RewardedPlayer.Player.Controller;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        controller.StopMoving();
        controller.SetAsStatic();
        controller.DenialOfMoving = true;
        var hold = NewTransient("Opening a present");
        hold.Deleted += _ =>
        {
            controller.DenialOfMoving = false;
            controller.SetAsMobile();
            EndInteraction();
            CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        };
        return hold;
    }
}
