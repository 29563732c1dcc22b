using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Enums;
using GameEngine;
using Tech.Flow;
using Tech.General;
using StudentMoves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Activities.Fishing;

/// <summary>The otter dives away, the child dances, and as many fish leap as it has caught at the first try.</summary>
public sealed class FishingWowSequence(FishingActivity fishing) : ActivityWowMoment(fishing)
{
    private const float SlowScale = 0.5f;
    private const float SlowingSeconds = 0.1f;

    protected override IEnumerator RunWowSequenceInternal()
    {
        fishing.SetWaterSurfaceVisible(true);
        fishing.ActivityCamera!.SetCamera(fishing.AreaDetail.WowCamera!, LerpMode.Smooth);
        yield return NewBarrier(NewCoroutine(fishing.FishingOtter.CalebratesAndDivesAway), KidCelebrates());

        var number = fishing.NumberOfCorrectFish;
        if (number == 0)
            yield break;
        var fromLeft = (number + 1) / 2;
        yield return Jumps(number, (fish, i) => fish.SmallJump(i < fromLeft, i % fromLeft));
        var slowMotion = RunSlowMotion();
        yield return Jumps(number, static (fish, row) => fish.BigJump(row));
        slowMotion.Delete();
    }

    private Timer KidCelebrates()
    {
        var child = FishingActivity.Child;
        var from = child.Position;
        child.PlayAnimation(StudentMoves.Dance, crossfadeDuration: FishingActivity.Crossfade);
        return this.NewGlide(seconds: 5, share => child.Position = Vector3.Lerp(from, fishing.AreaDetail.PlayerWow.Position, share));
    }

    private Barrier Jumps(int number, Func<WowMomentFish, int, IEnumerator> jump) =>
        NewBarrier([.. Enumerable.Range(0, number).Select(i => NewCoroutine(() => jump(new WowMomentFish(fishing, RandomFish()), i)))]);

    private FishBase RandomFish()
    {
        var master = Rand.RandomItem(fishing.FishManager.FishMasterCollection.Where(static fish => fish is not EelFish).ToList());
        return (FishBase)master.CloneInstantiate(fishing.AreaDetail.WowFishCenter.Position);
    }

    /// <summary>However it ends, time runs as before.</summary>
    private Coroutine RunSlowMotion()
    {
        var usual = Clock.Scale;
        var routine = NewCoroutine(SlowDown);
        routine.Deleted += _ => Clock.Scale = usual;
        return routine;

        IEnumerator SlowDown()
        {
            yield return 1000;
            yield return Ramp(usual, usual * SlowScale);
            yield return 1000;
            yield return Ramp(usual * SlowScale, usual);
        }

        static IEnumerator Ramp(float from, float to)
        {
            for (var share = 0f; share < 1; share += Clock.UnscaledDelta / SlowingSeconds)
            {
                Clock.Scale = float.Lerp(from, to, share);
                yield return null;
            }

            Clock.Scale = to;
        }
    }
}
