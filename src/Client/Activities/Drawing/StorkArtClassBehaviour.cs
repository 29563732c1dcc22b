using System.Collections;
using Client.Physicals;
using Client.Physicals.Characters;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Drawing;

/// <summary>Leads the stork from easel to easel. Meanwhile taps go through her.</summary>
public sealed class StorkArtClassBehaviour : Transient
{
    private readonly Stork _stork;

    public StorkArtClassBehaviour(Stork stork, Scope scope)
    {
        _stork = stork;
        stork.DisableCollision();
        stork.PlayAnimation(ActorAnimations.Default);
        DependsOn(scope);
        Deleted += _ =>
        {
            if (!stork.IsDeleted)
                stork.EnableCollision();
        };
    }

    /// <summary>Where she has last arrived.</summary>
    public Easel? Easel { get; private set; }

    public IEnumerator WalkToPainting(Easel easel)
    {
        yield return _stork.WalkTo(easel.Layout.TeacherSpot.Position);
        yield return _stork.TurnTo(easel.Layout.TeacherSpot.Rotation, Actor.TurnDuration);
        Easel = easel;
    }
}
