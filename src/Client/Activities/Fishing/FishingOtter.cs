using System.Collections;
using System.Numerics;
using Client.Assets.Activities.Fishing;
using Client.Physicals.Characters;
using GameEngine;
using Tech.Flow;
using Tech.General;
using OtterMoves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>The otter beside the child: it claps for right answers, and has an eye for the special fish, which it may eat.</summary>
public sealed class FishingOtter : ActivityBeat<FishingActivity>
{
    private const float AnimationCrossfade = 0.1f;
    private const int ScoutingMs = 100;

    private readonly FishManager _fishManager;
    private Timer? _gesture;
    private bool _didPointAtFish;

    public FishingOtter(FishingActivity activity, FishManager fishManager) : base(activity)
    {
        _fishManager = fishManager;
        Actor = new Otter(activity);
    }

    public Otter Actor { get; }

    public void Enter()
    {
        Actor.Instantiate();
        Actor.SetActive(true);
        Actor.ActorController.SetAsStatic();
        Actor.ActorController.Warp(Activity.AreaDetail.NPCSpot);
        Activity.Show(Assets.Common.Effects.SmokePuff, Actor.Position);
        Gesture(OtterMoves.Wave);
        NewSchedule(ScoutingMs, ScoutingForSpecialFish);
    }

    /// <returns>The length of the move in milliseconds.</returns>
    public int Animate(Animation animation)
    {
        _gesture?.Delete();
        Actor.PlayAnimation(animation, crossfadeDuration: AnimationCrossfade);
        return AnimationUtility.GetAnimationLength(Actor.ActorController.Animator, animation.Name);
    }

    public void Eat() => Gesture(OtterMoves.FishingSpecialFishEat);

    public void Clap()
    {
        if (!_didPointAtFish && IsNullOrDeleted(_gesture))
            Gesture(Rand.NextBool(0.5f) ? OtterMoves.TalkCheer : OtterMoves.TalkClap);
    }

    public IEnumerator CalebratesAndDivesAway()
    {
        SetDefaultRotation();
        yield return Animate(OtterMoves.TalkCheer);
        Animate(OtterMoves.DiveIn);
        var from = Actor.Position;
        var to = from + new Vector3(-0.5f, -1.6f, -1.5f);
        yield return Actor.NewGlide(1.1f, share => Actor.Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (5 * share * (1 - share)));
        Activity.Show(Particles.SplashWithRipple, to with { Y = 0 });
        Activity.Play(Sounds.drop);
        Actor.SetActive(false);
    }

    private void Gesture(Animation animation)
    {
        _didPointAtFish = false;
        SetDefaultRotation();
        var length = Animate(animation);
        _gesture = NewScheduleOnce(length, () => Actor.PlayAnimation(ActorAnimations.Default, crossfadeDuration: AnimationCrossfade));
    }

    private void SetDefaultRotation() => Actor.LookAt(Actor.Position - Vector3.UnitZ, tween: true);

    private void ScoutingForSpecialFish()
    {
        if (_fishManager.SpecialFishList.Find(static fish => fish.IsVisible()) is not { } seen)
        {
            if (_didPointAtFish)
                Gesture(ActorAnimations.Default);
            return;
        }

        if (seen.IsFlying)
            return;
        if (!_didPointAtFish)
            Animate(OtterMoves.FishingSpecialFishSpawn);
        _didPointAtFish = true;
        Actor.Rotation = Quaternion.Lerp(Actor.Rotation, Rotations.Looking((seen.Position - Actor.Position) with { Y = 0 }, Vector3.UnitY), 0.1f);
    }
}
