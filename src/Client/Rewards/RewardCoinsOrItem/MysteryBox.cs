using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Animations.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBoxAnimController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.GameData.Common;
using Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Sparks = Client.Assets.Sequences.GrowthMindset.Effects;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>A present with something new to wear in it, which the child opens with a tap.</summary>
public sealed class MysteryBox(Scope scope) : ThrownReward(scope)
{
    private const int SparkleDelayMs = 2000;
    private const int LidMs = 500;
    private const float ItemFlightSeconds = 2;
    private const int CatchMs = 625;

    private MysteryBoxLayout _layout = null!;
    private RewardItem _item = null!;
    private OutfitData _outfitData = null!;
    private Sprite _outfitSprite = null!;
    private Effect? _idleEffect;
    private bool _isSettled;
    private bool _isOpened;

    public override object PrefabKey => Assets.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox;

    protected override object[] Effects => [Sparks.GMItemGrabEffect, Sparks.GMPresentConfetti, Sparks.GMPresentSpawnEffect, Sparks.GMPresentIdleEffect];

    public void SetItem(OutfitData outfit, Sprite picture)
    {
        _outfitData = outfit;
        _outfitSprite = picture;
    }

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        // A present that was still bouncing has to hear the next tap.
        if (!_isSettled)
            EndInteraction();
        if (actor != Avatar.Player || !_isSettled || _isOpened)
            return;
        _isOpened = true;
        NewCoroutine(Open);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MysteryBoxLayout(SceneObject);
        _item = SetDependant(new RewardItem(Scope));
        var landing = FindLanding(3, static _ => Rand.NextFloat(0.5f, 1), Animals);
        var bounce = Bounce(_layout.MysteryBoxAnimator, MysteryBoxAnimControllerAnimations.Bounce, 1.5f, landing);
        NewBarrier(bounce, NewCoroutine(_item.Load)).Deleted += _ => _isSettled = true;
        Attach(Sparks.GMPresentSpawnEffect, Transform);
        NewScheduleOnce(SparkleDelayMs, () => _idleEffect = _isOpened ? null : Attach(Sparks.GMPresentIdleEffect, Transform));
    }

    private IEnumerator Open()
    {
        _idleEffect?.Delete();
        var hold = HoldChild();
        Avatar.Player.LookAt(this, tween: true);
        Spawn(Sparks.GMPresentConfetti, Position);
        AnimationUtility.Play(_layout.MysteryBoxAnimator, MysteryBoxAnimControllerAnimations.Activate);
        yield return LidMs;

        var start = Position;
        _item.Instantiate(start, Rotations.Looking((start - GameCamera.GetMainCamera().Transform.Position) with { Y = 0 }, Vector3.UnitY));
        _item.SetItemSprite(_outfitSprite);
        PlayerOutfitsOwn.Instance[_outfitData.Asset] = true;
        yield return AnimateFor(
            ItemFlightSeconds, share => _item.Position = Vector3.Lerp(start, Avatar.Player.Position, Glidex.easeInOutCubic(0, 1, share)));

        _item.Settle();
        Avatar.Play(StudentAnimControllerAnimations.ItemCollect);
        yield return CatchMs;
        hold.Delete();
        Spawn(Sparks.GMItemGrabEffect, Avatar.Player.Position + Vector3.UnitY / 2);
        _item.Delete();

        // The last sounds of the present would be cut off with it.
        while (AnimationSounds?.FMODEvents.Values.Any(static sound => sound.IsPlaying) == true)
            yield return null;
        Delete();
    }

    /// <returns>What sets the child free again, also when the present is taken away before it is open.</returns>
    private Tech.Flow.Transient HoldChild()
    {
        var legs = Avatar.Player.Controller;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        legs.StopMoving();
        legs.SetAsStatic();
        legs.DenialOfMoving = true;
        var hold = NewTransient("Opening a present");
        hold.Deleted += _ =>
        {
            legs.DenialOfMoving = false;
            legs.SetAsMobile();
            EndInteraction();
            CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        };
        return hold;
    }
}
