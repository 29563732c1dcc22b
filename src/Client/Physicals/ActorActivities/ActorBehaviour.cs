using System.Collections;
using Client.Areas;
using Tech.Flow;

namespace Client.Physicals.ActorActivities;

/// <summary>A routine that controls an actor in an area, from <see cref="Start"/> until <see cref="Stop"/>.</summary>
public abstract class ActorBehaviour(Area areaScope, Actor actor)
{
    public const float CrossfadeDuration = Actor.UsualCrossfadeSeconds;

    protected Area AreaScope { get; } = areaScope;

    protected Actor Actor { get; } = actor;

    /// <summary>Owns the routine, and can own other things that are to end at <see cref="Stop"/>.</summary>
    protected Transient Run { get; private set; } = Transient.DeletedTransient();

    public virtual void Start()
    {
        Run.Delete();
        Run = AreaScope.NewTransient();
        Run.NewCoroutine(RunInternal);
    }

    public virtual void Stop() => Run.Delete();

    /// <summary>Called when another actor has walked up to this one to interact.</summary>
    public virtual void Interact(Actor actor)
    {
    }

    /// <summary>A routine that runs from start to stop. By default it consists of <see cref="StartInternal"/> only.</summary>
    protected virtual IEnumerator RunInternal()
    {
        yield return StartInternal();
    }

    /// <summary>A routine that prepares the behaviour, for example by placing the actor.</summary>
    protected virtual IEnumerator StartInternal()
    {
        yield break;
    }

    /// <summary>Crossfades the actor to an animation.</summary>
    protected void Play(Animation animation) => Actor.PlayAnimation(animation, 0, null, CrossfadeDuration);
}
