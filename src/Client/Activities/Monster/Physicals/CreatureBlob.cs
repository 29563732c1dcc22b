using Client.Physicals;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.Activities.Monster.Physicals.BlobAC.BlobACAnimations;

namespace Client.Activities.Monster.Physicals;

/// <summary>One of the little creatures that the child protects from the monsters.</summary>
public sealed class CreatureBlob(MonsterActivity activity) : PhysicalAnimationEvent(activity)
{
    private const int MaxStartDelayMs = 500;
    private const int MinFrightMs = 1500;
    private const int MaxFrightMs = 3000;

    private Timer? _nextAnimation;

    public override object PrefabKey => activity.ActivityVariant.LittleCreature;

    public void AnimateIdle()
    {
        _nextAnimation?.Delete();
        Play(Moves.Idle);
    }

    public void AnimateMoving() => PlayAfterRandomDelay(Moves.Bounce);

    public void AnimateMovingStop() => PlayAfterRandomDelay(Moves.BounceStop);

    /// <summary>Plays random animations of fear until another animation is started.</summary>
    public void AnimateTerrified()
    {
        _nextAnimation?.Delete();
        Play(Rand.NextBool(0.5f) ? Moves.LookAround : Moves.Scared);
        _nextAnimation = NewScheduleOnce(Rand.NextInt(MinFrightMs, MaxFrightMs), AnimateTerrified);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // Each creature gets a name of its own, for a developer who inspects the scene.
        SceneObjectName += Rand.NextInt();
        Shadow.Create(this, Shadow.Anchor.Feet);
    }

    // The delay keeps the creatures from hopping in step.
    private void PlayAfterRandomDelay(Animation animation)
    {
        _nextAnimation?.Delete();
        _nextAnimation = NewScheduleOnce(Rand.NextInt(MaxStartDelayMs), () => Play(animation));
    }

    private void Play(Animation animation) => SceneObject.Get<Animator>()!.PlayTimed(animation, AnimationUtility.UsualCrossfadeShare);
}
