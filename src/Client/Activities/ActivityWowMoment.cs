using System.Collections;
using System.Collections.Generic;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>The short celebration after an activity in the world. It loads together with the activity.</summary>
public abstract class ActivityWowMoment(ActivityMainLoop activity) : Scope(keepScreenActive: false)
{
    private readonly List<Actor> _actorsWithPushedController = [];

    public ActivityMainLoop Activity { get; } = activity;

    public Coroutine RunWowSequence() => NewCoroutine(RunWowSequenceInternal);

    public virtual IEnumerator Cleanup() => PopAnimatorControllers();

    /// <summary>Gives an actor another animator controller until <see cref="Cleanup"/>, or until the celebration is cut short.</summary>
    protected Transient PushAnimatorController(Actor actor, object controller)
    {
        // Quitting the activity deletes the wow moment without running its cleanup.
        if (_actorsWithPushedController.Count == 0)
            Deleted += _ => StartPopping();

        _actorsWithPushedController.Add(actor);
        return actor.ActorController.PushAnimatorController(controller);
    }

    /// <summary>Removes the controllers that <see cref="PushAnimatorController"/> has added, and waits until the actors have faded back.</summary>
    protected IEnumerator PopAnimatorControllers()
    {
        if (_actorsWithPushedController.Count > 0)
            yield return NewBarrier([.. StartPopping()]);
    }

    protected override void CreatePhysicals()
    {
    }

    protected abstract IEnumerator RunWowSequenceInternal();

    private List<Transient> StartPopping()
    {
        _actorsWithPushedController.RemoveAll(static actor => actor.IsDeleted);
        var fades = _actorsWithPushedController.ConvertAll(static actor => actor.ActorController.PopAnimationController());
        _actorsWithPushedController.Clear();
        return fades;
    }
}
