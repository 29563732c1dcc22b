using System.Collections;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Assets.Activities.Fishing;
using GameEngine;
using Tech.General;
using FishMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.PikeFishAC.FishAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>One leap of the celebration. Both kinds are routines, at whose end the fish is gone.</summary>
public sealed class WowMomentFish(FishingActivity activity, FishBase fish)
{
    public IEnumerator SmallJump(bool fromLeft, int row)
    {
        var inwards = Rand.NextFloat(0.25f, 1);
        var start = new Vector3(fromLeft ? inwards - 1 : 3 - inwards, -0.5f, fish.Position.Z - Rand.NextFloat(0.25f, 0.5f) - row * 0.25f);
        return Jump(row, start, fromLeft, Particles.WowTrailSmall, FishMoves.Wow, airMs: 850);
    }

    public IEnumerator BigJump(int row)
    {
        var start = new Vector3(Rand.NextFloat(0.25f, 1) - 0.5f, 0, fish.Position.Z - Rand.NextFloat(0.1f, 0.2f) - row * 0.15f);
        return Jump(row, start, fromLeft: true, Particles.WowTrailBig, FishMoves.WowBig, airMs: 1100);
    }

    private IEnumerator Jump(int row, Vector3 start, bool fromLeft, Particles trail, Animation leap, int airMs)
    {
        yield return Rand.NextInt(250, 500) + row * 250;
        fish.Position = start;
        fish.Rotation = Rotations.FromEuler(0, fromLeft ? 90 : -90, 0);
        fish.Attach(trail);
        AnimationUtility.Play(fish.Animator, leap);
        yield return 50;
        Splash();
        activity.Play(Sounds.fishwow);
        yield return airMs;
        Splash();
        yield return 600;
        fish.Delete();
    }

    private void Splash() => activity.Show(Particles.SplashWithRipple, fish.SkinBodyJnt.Transform.Position with { Y = 0 });
}
