using System.Collections;
using Client.Physicals;
using Client.Physicals.Characters;
using Tech.Engine;

namespace Client.Activities.Drawing;

/// <summary>Leads the stork from easel to easel during the art class. Until it ends, she does not block taps.</summary>
public sealed class StorkArtClassBehaviour : Scope
{
    private const float ObstacleRadiusMetres = 0.05f;

    private readonly Stork _stork;

    /// <param name="scope">The art class, which owns the behaviour.</param>
    public StorkArtClassBehaviour(Stork stork, Scope scope) : base(keepScreenActive: false)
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

    /// <summary>The easel at which the stork arrived last.</summary>
    public Easel? Easel { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    public IEnumerator WalkToPainting(Easel easel)
    {
        yield return _stork.SetOutFor(easel.Layout.TeacherSpot.Position);
        yield return _stork.TurnTo(easel.Layout.TeacherSpot.Rotation, Actor.TurnDuration);
        _stork.StandStill(ObstacleRadiusMetres);
        Easel = easel;
    }

    protected override void CreatePhysicals()
    {
    }
}
