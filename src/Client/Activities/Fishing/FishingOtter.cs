using System.Collections;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Physicals.Characters;
using GameEngine;
using Tech.General;
using OtterMoves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;

namespace Client.Activities.Fishing;

/// <summary>The otter beside the child: it claps for right answers, and points at a special fish, which it may eat.</summary>
public sealed class FishingOtter : ActivityBeat<FishingActivity>
{
    private const float CrossfadeSeconds = 0.1f;
    private const int ScoutingMs = 100;

    /// <summary>The time in milliseconds from the beginning of a dive to the splash.</summary>
    private const int DiveMs = 850;

    /// <summary>The share of the remaining turn that the otter makes each time it looks for a special fish.</summary>
    private const float TurningShare = 0.1f;

    /// <summary>The offset from the otter to a point in front of it, when it faces the child at the screen.</summary>
    private static readonly Vector3 DefaultDirection = new(0, 0, -5);

    /// <summary>The offset from the otter's place to the point at which it leaves the water.</summary>
    private static readonly Vector3 EmergingSpot = new(-0.4f, 0, -1.2f);

    /// <summary>The offset from the otter's place to the point at which it dives into the water.</summary>
    private static readonly Vector3 DivingSpot = new(1, 0, -1.2f);

    /// <summary>The animations that clapping must not interrupt.</summary>
    private static readonly Animation[] BusyAnimations =
    [
        OtterMoves.TalkCheer, OtterMoves.TalkClap, OtterMoves.FishingSpecialFishSpawn, OtterMoves.FishingSpecialFishPointing,
        OtterMoves.FishingSpecialFishWaitingToEat, OtterMoves.FishingSpecialFishEat,
    ];

    private readonly FishManager _fishManager;
    private bool _didPointAtFish;

    public FishingOtter(FishingActivity activity, FishManager fishManager) : base(activity)
    {
        _fishManager = fishManager;
        Actor = new Otter(activity);
        NewSchedule(ScoutingMs, ScoutingForSpecialFish);
    }

    public Otter Actor { get; }

    /// <summary>Jumps out of the water onto its spot.</summary>
    public void Enter()
    {
        Actor.Instantiate();
        Actor.SetActive(true);
        Actor.ActorController.SetAsStatic();
        Actor.ActorController.Warp(Activity.AreaDetail.NPCSpot);
        Actor.PlayAnimation(OtterMoves.DiveIn2, crossfadeDuration: 0);
        BreakSurface<Splash>(EmergingSpot);
    }

    public void Animate(Animation animation) => Actor.PlayAnimation(animation, crossfadeDuration: CrossfadeSeconds);

    public void Eat() => LookAwayFromFish(OtterMoves.FishingSpecialFishEat);

    public void Clap()
    {
        if (!Actor.IsPlayingAnimation(BusyAnimations))
            LookAwayFromFish(Rand.NextBool(0.5f) ? OtterMoves.TalkCheer : OtterMoves.TalkClap);
    }

    public void SetDefaultRotation() => Actor.LookAt(Actor.Position + DefaultDirection, tween: true);

    /// <summary>Points at a special fish for as long as one is on the screen.</summary>
    public void ScoutingForSpecialFish()
    {
        if (Actor.IsDeleted || !Actor.SceneObject.Exists() || _fishManager.IsDeleted)
            return;
        if (_fishManager.SpecialFishList.Find(static fish => fish.IsActive && fish.IsVisible()) is not { } seen)
        {
            if (_didPointAtFish)
                LookAwayFromFish(ActorAnimations.Default);
            return;
        }

        if (!_didPointAtFish)
            Animate(OtterMoves.FishingSpecialFishSpawn);
        _didPointAtFish = true;
        var direction = Vector3.Normalize((seen.Position - Actor.Position) with { Y = 0 });
        Actor.Rotation = Quaternion.Lerp(Actor.Rotation, Rotations.Looking(direction, Vector3.UnitY), TurningShare);
    }

    /// <summary>A routine for the celebration, at whose end the otter is gone.</summary>
    public IEnumerator CalebratesAndDivesAway()
    {
        SetDefaultRotation();
        yield return Celebrate(OtterMoves.TalkCheer);
        NewScheduleOnce(DiveMs, () => BreakSurface<SplashWithRipple>(DivingSpot));
        yield return Celebrate(OtterMoves.DiveIn);
        Actor.SetActive(false);
    }

    private void BreakSurface<T>(Vector3 spot) where T : Splash => Splash.Spawn<T>(Activity, (Actor.Position + spot) with { Y = 0 });

    private void LookAwayFromFish(Animation animation)
    {
        Animate(animation);
        SetDefaultRotation();
        _didPointAtFish = false;
    }

    /// <returns>The length of the animation in milliseconds.</returns>
    private int Celebrate(Animation animation)
    {
        Actor.PlayAnimation(animation, crossfadeDuration: AnimalActor.CrossfadeDuration);
        return AnimationUtility.GetAnimationLength(Actor.ActorController.Animator, animation.Name);
    }
}
