/*
 * Binds the otter's prefab to the shared actor behaviour, with its own talk animation and two prop
 * bones. PostInstantiate fills Layout, which the bones and the mouth position read, so none of
 * them can be used earlier.
 */
using System.Numerics;
using Client.Layouts.World.Physicals.Actors.Otter;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>The otter Pebbin, who lives by the fishing hole.</summary>
public sealed class Otter(Scope scope) : AnimalActor(scope, ActorNames.Otter)
{
    public OtterLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Otter;

    public override string RealName => "Pebbin";

    public override Transform PropBone => Layout.PropBone;

    public override Transform PropBone2 => Layout.PropBone2;

    public override bool ForceUseDynamicCamera => true;

    /// <summary>
    /// Read from the head joint at each call, so a stored copy goes stale once she moves.
    /// </summary>
    public Vector3 MouthPosition => Layout.SkinHeadJntSceneObject.Transform.Position;

    public override bool CanInteract() => true;

    public override Animation GetDialogueTalkAnimation() => Moves.TalkExcited;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new OtterLayout(SceneObject);
    }
}
