using System;
using System.Collections;
using System.Numerics;
using Client.Assets.Activities.Common.Content;
using Client.Batching;
using Client.Character;
using Client.Layouts.World.Physicals.Actors.Kid;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals;

/// <summary>A child in the world. To change its clothes, edit its data, wait for that to load, and call <see cref="ApplyOutfits"/>.</summary>
public abstract class Student(Scope scope, ActorNames actorName) : Actor(scope, actorName)
{
    /// <summary>The largest turn that is made immediately, without an animation.</summary>
    private const float SmallTurnDegrees = 5;

    private const float TurnCrossfadeSeconds = 0.1f;

    /// <summary>The speed of the steps, relative to that of the animation.</summary>
    private const float TurnStepSpeed = 0.5f;

    private StudentData _data = new();

    public KidLayout Layout { get; set; } = null!;

    public StudentCustomizer Customizer { get; set; } = null!;

    public StudentData Data
    {
        get => _data;
        set
        {
            _data = value;
            if (Customizer != null)
            {
                value.StudentCustomizer = Customizer;
                Customizer.StudentData = value;
            }
        }
    }

    /// <summary>Combines the meshes of the body. It must be disabled while meshes or materials change.</summary>
    public SkinnedMeshCombiner MeshCombiner { get; set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Kid;

    /// <summary>The child's value of the gender parameter that some voice events have.</summary>
    public int VoiceGender => Data.Gender == Gender.Boy ? 0 : 1;

    public override Transform PropBone => Layout.PropTransform;

    public override Transform PropBone2 => Layout.Prop2Transform;

    /// <summary>Creates a combiner, still disabled, for all meshes except the mouth, whose material changes constantly.</summary>
    public static SkinnedMeshCombiner CreateCombiner(Physical kid, KidLayout layout) =>
        new(kid, layout.MeshGroupParent, layout.ProbeAnchor, layout.RootBone, [layout.MouthRenderer]);

    /// <summary>Keeps the meshes separate, so that single ones can change, until a transient ends.</summary>
    public void KeepChangeable(Transient until)
    {
        MeshCombiner.Disable();
        until.Deleted += _ =>
        {
            if (!IsDeleted)
                MeshCombiner.Enable();
        };
    }

    public virtual void ApplyOutfits()
    {
        MeshCombiner.Disable();
        Data.Apply();
        MeshCombiner.Enable();
    }

    public override Animation? GetDialogueTalkAnimation() => Rand.NextBool(0.5f) ? ActorAnimations.Dialogue : Moves.Dialogue2;

    public override Transient LookAt(Vector3 point, bool tween) => LookAt(Rotations.FromEuler(FindLookAtRotation(point)), tween);

    /// <summary>Turns the student on the spot, with small steps.</summary>
    /// <param name="completed">Called at the end, unless another turn interrupts this one. No caller passes it at present.</param>
    public Transient LookAt(Quaternion rotation, bool tween, Action? completed = null)
    {
        var target = new Vector3(0, Yaw.Of(rotation), 0);
        var delta = Yaw.Between(target.Y, Yaw.Of(LocalRotation));
        EndTurn();
        if (!tween || MathF.Abs(delta) <= SmallTurnDegrees)
        {
            RotateTo(target, tween: false);
            completed?.Invoke();
            return DeletedTransient();
        }

        PlayAnimationOnce(Moves.TurnOnTheSpot, crossfadeDuration: TurnCrossfadeSeconds);
        SetTurning(delta / 180, TurnStepSpeed);
        var turn = Glidex.RotateTo(SceneObject, Glidex.Hash(
            "rotation", target, "time", TurnDuration, "easetype", Glidex.EaseType.linear, "oncomplete", (Action<object?>)(_ => completed?.Invoke())));
        turn.Deleted += _ => SetTurning(0, 0);
        // If another tween replaces this one, the steps and the wait for them must still end.
        turn.Canceled += static turn => turn.Delete();
        return RememberTurn(turn)!;
    }

    protected override IEnumerator LoadInternal()
    {
        Data.FillEmptySlots();
        yield return NewBarrier(
            base.LoadInternal(), LoadAsync<ObjectTemplate>(Assets.World.Physicals.Actors.CharacterName), LoadGroupAsync<ObjectTemplate, Props>(),
            StudentCustomizer.Initialize(Scope), Data.Load(Scope));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObjectName = $"student_{ActorName}_{ID}";
        if (IsClone)
            _data = new StudentData(_data) { Hat = _data.Hat };
        Layout = new KidLayout(SceneObject);
        Customizer = new StudentCustomizer(this, Scope);
        _data.StudentCustomizer = Customizer;
        MeshCombiner = CreateCombiner(this, Layout);
        Deleted += _ => ReleaseCustomizer();
    }

    private void ReleaseCustomizer()
    {
        Customizer.Hat?.Delete();
        if (Data.StudentCustomizer == Customizer)
            Data.StudentCustomizer = null;
    }

    private void SetTurning(float amount, float speed)
    {
        if (!SceneObject.Exists())
            return;
        ActorController.SetAnimFloat(Moves.Parameters.TurnAmount, amount);
        ActorController.SetAnimFloat(Moves.Parameters.TurnSpeed, speed);
    }
}
