using System.Collections;
using System.Linq;
using Client.Activities.Fishing.Physicals;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using StudentMoves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Activities.Fishing;

/// <summary>The celebration after fishing: the otter dives away, the child dances, and then fish leap in two rounds.</summary>
/// <remarks>Each round has one fish for every pelican that was fed at the first try.</remarks>
public sealed class FishingWowSequence(FishingActivity activity) : ActivityWowMoment(activity)
{
    private const float DanceSeconds = 5;
    private const float SlowTimeScale = 0.5f;
    private const int BeforeSlowMotionMs = 1000;

    /// <summary>The time at the lowest speed, in milliseconds of game time. At half speed, it lasts two real seconds.</summary>
    private const int SlowMotionMs = 1000;

    /// <summary>The change of the time scale in each frame.</summary>
    private const float TimeScaleStep = 0.1f;

    /// <returns>A transient that ends when the child has arrived at its place.</returns>
    public Transient KidCelebrates()
    {
        var child = FishingActivity.Child;
        child.PlayAnimation(StudentMoves.Dance, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        var place = activity.AreaDetail.PlayerWow.Position;
        return Glidex.MoveTo(child.SceneObject, place, DanceSeconds, Glidex.EaseType.linear);
    }

    /// <summary>A routine in which half of the fish leap from the left, and the others from the right.</summary>
    public IEnumerator SmallJumpFromBothSide(int number)
    {
        var jumps = NewBarrier();
        var leftCount = (number + 1) / 2;
        for (var i = 0; i < number; i++)
        {
            var jumper = new WowMomentFish(activity, RandomFish());
            jumper.SmallJump(i < leftCount, i < leftCount ? i : i - leftCount);
            jumps.Add(jumper.Fish);
        }

        yield return jumps;
    }

    /// <summary>A routine in which all fish leap across the screen.</summary>
    public IEnumerator BigJump(int number)
    {
        var jumps = NewBarrier();
        for (var row = 0; row < number; row++)
        {
            var jumper = new WowMomentFish(activity, RandomFish());
            jumper.BigJump(row);
            jumps.Add(jumper.Fish);
        }

        yield return jumps;
    }

    /// <returns>A new fish of any kind but the eel, without its bubble.</returns>
    public FishBase RandomFish()
    {
        var masters = activity.FishManager.FishMasterCollection;
        var kind = Rand.RandomItem(masters.Keys.Where(static key => !key.Equals(typeof(EelFish))));
        var fish = masters[kind].Clone();
        if (fish is FishLearningObject carrier)
            carrier.Bubble!.SetActive(false);
        return fish;
    }

    /// <summary>A routine that slows down the game for two seconds. Whoever starts it restores the normal speed, because it may end early.</summary>
    public IEnumerator RunSlowMotion()
    {
        yield return BeforeSlowMotionMs;
        while (Clock.Scale > SlowTimeScale)
        {
            Clock.Scale -= TimeScaleStep;
            yield return null;
        }

        yield return SlowMotionMs;
        while (Clock.Scale < 1)
        {
            Clock.Scale += TimeScaleStep;
            yield return null;
        }
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        yield return WowMomentFish.LoadSound(activity);
        activity.SetWaterSurfaceVisible(true);
        activity.ActivityCamera!.SetCamera(activity.AreaDetail.WowCamera!, LerpMode.Smooth);
        yield return NewBarrier(activity.NewCoroutine(activity.FishingOtter.CalebratesAndDivesAway), KidCelebrates());

        var number = activity.NumberOfCorrectFish;
        yield return SmallJumpFromBothSide(number);

        // Whichever ends first, the jumps or the slow motion, the game goes on at its normal speed.
        var normalScale = Clock.Scale;
        var slowMotion = NewCoroutine(RunSlowMotion);
        slowMotion.Deleted += _ => Clock.Scale = normalScale;
        yield return BigJump(number);
        slowMotion.Delete();
    }
}
