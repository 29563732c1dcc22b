using System.Collections;
using Client.Areas;
using Tech.Flow;

namespace Client.Physicals.ActorActivities;

/// <summary>The routine that drives an actor in an area, from <see cref="Start"/> until <see cref="Stop"/>.</summary>
public abstract class ActorBehaviour(Area areaScope, Actor actor)
{
    public const float CrossfadeDuration = 0.2f;

    protected Area AreaScope { get; } = areaScope;

    protected Actor Actor { get; } = actor;

    /// <summary>What runs from <see cref="Start"/> on; whatever depends on it ends with <see cref="Stop"/>.</summary>
    protected Coroutine? Coroutine { get; private set; }

    public virtual void Start()
    {
        Coroutine?.Delete();
        Coroutine = AreaScope.NewCoroutine(RunInternal);
    }

    public virtual void Stop()
    {
        Coroutine?.Delete();
        Coroutine = null;
    }

    /// <summary>Called when another actor has walked up to interact.</summary>
    public virtual void Interact(Actor actor)
    {
    }

    protected virtual IEnumerator RunInternal()
    {
        yield return StartInternal();
    }

    protected virtual IEnumerator StartInternal()
    {
        yield break;
    }

    /// <summary>Crossfades the actor to an animation.</summary>
    protected void Play(Animation animation) => Actor.PlayAnimation(animation, 0, null, CrossfadeDuration);
}
