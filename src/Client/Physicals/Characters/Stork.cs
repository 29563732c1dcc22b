using System;
using Client.Areas.Generated;
using Client.Layouts.World.Physicals.Actors.Stork;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>Corra, the painter in the garden.</summary>
public sealed class Stork(Scope scope) : AnimalActor(scope, ActorNames.Stork)
{
    public StorkLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Stork;

    public override string RealName => "Corra";

    public override Transform PropBone => Layout.PropBone;

    public override Transform PropBone2 => Layout.PropBone2;

    public bool IsSuspended { get; private set; }

    public override bool CanInteract() => true;

    public override Animation GetDialogueTalkAnimation() => Moves.TalkSitting;

    public override Animation GetDialogueEndAnimation()
    {
        SetSitting(true);
        return ActorAnimations.Default;
    }

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        if (active)
            SetSitting(true);
    }

    public override void Suspend()
    {
        base.Suspend();
        IsSuspended = true;
    }

    public override void Resume()
    {
        base.Resume();
        IsSuspended = false;
    }

    public void SetSitting(bool sitting) => ActorController.SetAnimFloat(Moves.Parameters.Sitting, sitting ? 1 : 0);

    public void MoveToDefaultLocation()
    {
        ActorController.Warp(Formal_GardenAreaData.Global.StorkHotspot.NpcPosition!);
        SetSitting(true);
        PlayAnimation(ActorAnimations.Default);
    }

    public void DisableCollision() => Array.ForEach(Colliders!, static collider => collider.Enabled = false);

    public void EnableCollision() => Array.ForEach(Colliders!, static collider => collider.Enabled = true);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new StorkLayout(SceneObject);
    }
}
