using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Drawing;
using Client.Areas.Generated;
using Client.Layouts.World.Physicals.Actors.Stork;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;

namespace Client.Physicals.Characters;

/// <summary>The stork Corra, who teaches the art class in the garden.</summary>
public sealed class Stork(Scope scope) : AnimalActor(scope, ActorNames.Stork)
{
    private const float CrouchSeconds = 0.375f;
    private const float ShortestJumpSeconds = 1;
    private const float JumpMetres = 5;

    /// <summary>The height by which the sitting pose lifts her above her position, in metres.</summary>
    private const float SeatHeight = 0.5f;

    private Transient? _jump;
    private bool _isSitting;

    /// <summary>Her behaviour in the art class; null outside it.</summary>
    public StorkArtClassBehaviour? ArtClassBehaviour { get; private set; }

    public StorkLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Stork;

    public override string RealName => "Corra";

    public override Vector3 Top => base.Top + Vector3.UnitY * (_isSitting ? SeatHeight : 0);

    public override Transform PropBone => Layout.PropBone;

    public override Transform PropBone2 => Layout.PropBone2;

    public bool IsSuspended { get; private set; }

    public override bool CanInteract() => true;

    public override Animation GetDialogueTalkAnimation() => Moves.TalkSitting;

    public override Animation GetDialogueEndAnimation()
    {
        // The default animation shows her sitting or standing, depending on this.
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

    public void SetSitting(bool sitting)
    {
        _isSitting = sitting;
        ActorController.SetAnimFloat(Moves.Parameters.Sitting, sitting ? 1 : 0);
    }

    public void MoveToDefaultLocation()
    {
        ActorController.Warp(Formal_GardenAreaData.Global.StorkHotspot);
        SetSitting(true);
        PlayAnimation(ActorAnimations.Default);
    }

    /// <summary>Puts her back onto the art chest after the art class.</summary>
    public void ReturnToSeat()
    {
        EndJump();
        SetActive(true);
        // Removes the navmesh obstacle that she may have left at her previous position.
        ActorController.SetAsMobile(waitForNavmeshRebake: false);
        MoveToDefaultLocation();
        ActorController.SetAsStatic();
    }

    /// <summary>Makes her jump off the art chest, which then opens.</summary>
    public IEnumerator JumpOffBox(Scope scope)
    {
        SetSitting(false);
        PlayAnimation(Moves.ArtclassJumpOffBox);
        _jump = scope.NewCoroutine(() => MoveStorkForwards(scope));
        yield return ArtChest.Instance!.OpenChest(scope);
    }

    /// <summary>Moves her forwards during the jump, and hides her at its end.</summary>
    public IEnumerator MoveStorkForwards(Scope scope)
    {
        yield return CrouchSeconds;
        ActorController.SetAgentActive(false);
        var start = Position;
        var end = Position + Transform.Forward * JumpMetres;
        var seconds = Math.Max(AnimationUtility.GetCurrentClipLengthSeconds(ActorController.Animator) - CrouchSeconds, ShortestJumpSeconds);
        var flight = scope.AnimateFor(seconds, share => Position = Vector3.Lerp(start, end, share));
        _jump?.SetDependant(flight);
        yield return flight;
        ActorController.IsStatic = false;
        SetActive(false);
    }

    public void StartArtClassActivity(DrawingActivity activity) => ArtClassBehaviour = new StorkArtClassBehaviour(this, activity);

    public void EndArtClassActivity()
    {
        ArtClassBehaviour?.Delete();
        ArtClassBehaviour = null;
    }

    /// <summary>Ends everything that she does in the art class: her jump, her walk and her <see cref="ArtClassBehaviour"/>.</summary>
    public void StopViewingPaintings()
    {
        EndJump();
        EndArtClassActivity();
        ActorController.StopMoving();
    }

    public void DisableCollision() => Array.ForEach(Colliders!, static collider => collider.Enabled = false);

    public void EnableCollision() => Array.ForEach(Colliders!, static collider => collider.Enabled = true);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new StorkLayout(SceneObject);
    }

    private void EndJump()
    {
        _jump?.Delete();
        // The ended routine would keep the whole art class in memory.
        _jump = null;
    }
}
