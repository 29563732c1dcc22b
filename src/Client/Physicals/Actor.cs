using System;
using System.Collections;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Assets.Activities.Common.Content;
using Client.EditorWorldData;
using Client.Screens;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Portraits = Client.Assets.Screens.Common_.QuestLog.ActorNames;

namespace Client.Physicals;

/// <summary>A character that can stand and walk in the world: a student or an NPC.</summary>
public abstract partial class Actor(Scope scope, ActorNames actorName) : Interactable(scope)
{
    /// <summary>The usual duration of a crossfade between two animations, in seconds.</summary>
    public const float UsualCrossfadeSeconds = 0.2f;

    public const float DialogueCrossfadeDuration = UsualCrossfadeSeconds;

    /// <summary>The duration of a turn towards something, in seconds.</summary>
    public const float TurnDuration = 0.5f;

    /// <summary>The greatest distance by which an interaction point is moved to reach the navmesh, in metres.</summary>
    private const float GroundReach = 2;

    private Transient? _lookAtTransient;

    /// <summary>The main activities of an actor.</summary>
    public enum ActorState
    {
        Idle = 0,
        Moving = 1,
        Interaction = 2,
    }

    public ActorNames ActorName { get; protected set; } = actorName;

    /// <summary>Always idle at present, even while the actor walks or talks, because nothing calls the methods that set another state.</summary>
    public ActorState CurrentState { get; set; }

    /// <summary>The controller, which is created when the actor is instantiated.</summary>
    public virtual ActorController ActorController { get; set; } = null!;

    /// <summary>The portrait that is shown beside the actor's dialogue text, if there is one.</summary>
    public Sprite? ActorDialogueIcon { get; set; }

    /// <summary>The place to which the actor returns.</summary>
    public GeTransform DefaultTransform { get; set; } = new();

    /// <summary>The place where the player stops to interact; null for the actor's own position.</summary>
    public GeTransform? CustomInteractionPointTransform { get; set; }

    /// <summary>The bounds of the body when the actor was instantiated.</summary>
    public Bounds MeshBounds { get; private set; }

    /// <summary>The top of the head of the standing actor, above which name tags and quest markers float.</summary>
    public virtual Vector3 Top => Position + Vector3.UnitY * MeshBounds.Size.Y;

    public Shadow Shadow { get; private set; } = null!;

    public Prop? CurrentProp { get; private set; }

    public Prop? CurrentProp2 { get; private set; }

    public virtual Transform PropBone => throw new NotImplementedException($"{ActorName} has no hand for props.");

    public virtual Transform PropBone2 => throw new NotImplementedException($"{ActorName} has no hand for props.");

    public virtual bool ForceUseDynamicCamera => false;

    /// <summary>Whether the dialogue camera is placed where the dialogue happens, rather than at the actor's hotspot.</summary>
    public bool UseDynamicDialogueCamera => !ActorController.IsStatic || ForceUseDynamicCamera;

    public bool IsMoving => ActorController.IsMoving;

    /// <summary>Not used at present.</summary>
    public bool IsStudent => PrefabKey is Assets.World.Physicals.Actors.Kid;

    public override Vector3 InteractionPoint => CustomInteractionPointTransform?.Position ?? Position;

    public override float InteractRange => 0.05f;

    /// <summary>Returns the point at a distance from the target in the direction of the moving object.</summary>
    /// <returns>NaN if the two differ only in height, or not at all.</returns>
    public static Vector3 MakeSurroundingPosition(Vector3 target, Vector3 mobile, float range) =>
        target + Vector3.Normalize((mobile - target).SetY(0)) * range;

    public override bool CanInteract() => !GameManager.PlayerIsInActivity();

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        if (active)
            ActorController?.Resume();
        else
            ActorController?.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        // The base class enables all animators, even that of an actor who was frozen before the pause.
        if (ActorController is { IsFrozen: true } controller)
            controller.Animator.Enabled = false;
    }

    public virtual void MoveToTransform(GeTransform transform) => ActorController.Warp(transform);

    public virtual void WarpToDefaultTransform() => ActorController.Warp(DefaultTransform);

    /// <summary>Returns the hotspot of the actor. Not used at present.</summary>
    public virtual RuntimeObjectNpcHotspot GetDefaultLocation() => throw new NotImplementedException($"{ActorName} has no spot of its own.");

    /// <returns>A transient that ends with the turn; null if the actor turns at once.</returns>
    public virtual Transient? LookAt(Vector3 point, bool tween)
    {
        EndTurn();
        return RememberTurn(RotateTo(FindLookAtRotation(point), tween));
    }

    public Transient? LookAt(Physical target, bool tween) => LookAt(target.Position, tween);

    /// <summary>Returns the Euler angles with which the actor faces a point.</summary>
    public Vector3 FindLookAtRotation(Vector3 point) =>
        new(0, -float.RadiansToDegrees(MathF.Atan2(Position.Z - point.Z, Position.X - point.X)) - 90, 0);

    /// <returns>A transient that ends with the turn; null if the actor turns at once.</returns>
    public Transient? RotateTo(Vector3 eulerAngles, bool tween)
    {
        if (tween)
            return Glidex.RotateTo(SceneObject, eulerAngles, TurnDuration, Glidex.EaseType.linear);
        LocalRotation = Rotations.FromEuler(eulerAngles);
        return null;
    }

    /// <summary>Makes the actor keep close to another one. Not used at present.</summary>
    public virtual void Follow(Actor other)
    {
        ActorController.Follow(other);
        CurrentState = ActorState.Moving;
    }

    /// <summary>Not used at present.</summary>
    public virtual void EndFolow()
    {
        ActorController.EndFollow();
        CurrentState = ActorState.Idle;
    }

    /// <summary>Not used at present.</summary>
    public virtual void FinishedMoving() => CurrentState = ActorState.Idle;

    /// <summary>Not used at present.</summary>
    public virtual void StartInteraction() => CurrentState = ActorState.Interaction;

    public virtual void FinishInteraction() => CurrentState = ActorState.Idle;

    /// <summary>Called with each animation before it is played.</summary>
    public virtual void OnPlayAnimation(Animation animation)
    {
    }

    public void PauseAnimation() => ActorController.Animator.Speed = 0;

    public void ResumeAnimation() => ActorController.Animator.Speed = 1;

    /// <inheritdoc cref="ActorController.PlayAnimation"/>
    public void PlayAnimation(Animation animation, int layer = 0, float? startTime = null, float? crossfadeDuration = null) =>
        ActorController.PlayAnimation(animation, layer, startTime, crossfadeDuration);

    /// <inheritdoc cref="ActorController.PlayAnimationOnce"/>
    public void PlayAnimationOnce(Animation animation, int layer = 0, float? startTime = null, float? crossfadeDuration = null) =>
        ActorController.PlayAnimationOnce(animation, layer, startTime, crossfadeDuration);

    /// <inheritdoc cref="ActorController.NewAnimation"/>
    public Transient NewAnimation(Animation animation, float? crossfadeDuration = null) =>
        ActorController.NewAnimation(animation, crossfadeDuration ?? 0);

    public bool IsPlayingAnimation(Animation animation) => ActorController.IsPlayingAnimation(animation);

    public bool IsPlayingAnimation(Animation[] animations) => Array.Exists(animations, IsPlayingAnimation);

    /// <summary>Puts a prop into one of the two hands, replacing the current one.</summary>
    public void AddProp(Props prop, bool propBone1 = true, float scale = 1)
    {
        var bone = propBone1 ? PropBone : PropBone2;
        RemoveProp(propBone1);
        var held = SetDependant(Prop.Create(Scope, prop));
        held.SetParentAndReset(bone);
        held.LocalScale = new Vector3(scale);
        Hold(held, propBone1);
    }

    public void RemoveProp(bool propBone1 = true)
    {
        (propBone1 ? CurrentProp : CurrentProp2)?.Delete();
        Hold(null, propBone1);
    }

    /// <summary>Makes the player stop at a distance from the actor, on the side from which the player comes.</summary>
    public void MakeCustomInteractionPoint(float range)
    {
        var player = GameWorldRuntime.Player.Position;
        var point = MakeSurroundingPosition(Position, player, range);
        if (float.IsNaN(point.X + point.Y + point.Z))
            point = player;
        if (Navigation.NearestPoint(point, GroundReach, NavMeshMasks.AllAreas, out var ground))
            point = ground;
        CustomInteractionPointTransform = new GeTransform(point);
    }

    /// <summary>Not used at present.</summary>
    public void ClearCustomInteractionPoint() => CustomInteractionPointTransform = null;

    public void ReloadDialogIcon() => NewCoroutine(LoadDialogueIcon);

    protected virtual void CreateController() => ActorController = new ActorController(this, SceneObject);

    protected override IEnumerator LoadInternal() => LoadDialogueIcon();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        CreateController();
        if (WrenfoldApp.Product is { UseDialogueSystem: true })
            TakePartInDialogues();
        Shadow = Shadow.Create(this, Shadow.Anchor.Feet);
        MeshBounds = new Bounds(Position, Position);
        // Use the bounds of the meshes at rest, because those of the renderers include every jump.
        foreach (var renderer in SceneObject.GetBelow<SkinnedMeshRenderer>())
            MeshBounds = MeshBounds.With(renderer.SharedMesh?.Bounds.Transformed(renderer.Transform.ToWorld) ?? MeshBounds);
    }

    private protected void EndTurn() => _lookAtTransient?.Delete();

    private protected Transient? RememberTurn(Transient? turn) => _lookAtTransient = turn;

    private void Hold(Prop? prop, bool propBone1)
    {
        if (propBone1)
            CurrentProp = prop;
        else
            CurrentProp2 = prop;
        ActorController.SetAnimFloat(StudentAnimControllerAnimations.Parameters.Prop, (CurrentProp ?? CurrentProp2) == null ? 0 : 1);
    }

    private IEnumerator LoadDialogueIcon()
    {
        if (!Enum.TryParse<Portraits>(ActorName.ToString(), ignoreCase: true, out var key))
            yield break;
        var icon = LoadAsync<Sprite>(key);
        yield return icon;
        ActorDialogueIcon = icon.Value;
    }
}
