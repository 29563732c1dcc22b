using Client;
using Client.Assets.World.Physicals;
using Client.EditorWorldData;
using Client.FMOD;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

/// <summary>The model of an NPC for cutscenes and activities. It neither walks nor talks by itself.</summary>
/// <param name="disableNavMesh">Whether the model may stand outside the navmesh.</param>
public class DummyNPC(Actors actor, Scope scope, bool disableNavMesh = false) : Physical(scope)
{
    public Actors Actor { get; } = actor;

    public Animator Animator { get; private set; } = null!;

    public override object PrefabKey => Actor;

    public void SetPosition(RuntimeObject record)
    {
        Position = record.Position;
        Rotation = record.Rotation;
    }

    /// <summary>Fades to a state. Not used at present.</summary>
    /// <param name="crossfadeDuration">The duration of the crossfade, as a fraction of the current state's length.</param>
    public void PlayAnimation(Animation animation, float crossfadeDuration) => AnimationUtility.Play(Animator, animation, 0, crossfadeDuration);

    /// <inheritdoc cref="ActorStates.PlayAndStay"/>
    public void PlayAnimation(Animation animation, int layer = 0, float? startTime = null, float? crossfadeDuration = null) =>
        Animator.PlayAndStay(animation, layer, startTime, crossfadeDuration);

    public bool IsPlayingAnimation(Animation animation) => Animator.Shows(animation);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Animator = SceneObject.Get<Animator>()!;
        AnimationEventFMODPlayer.AssignScope(SceneObject, Scope);
        Shadow.Create(this);
        if (disableNavMesh)
            SceneObject.Get<NavAgent>()?.Enabled = false;
    }
}
