using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>A mushroom that grows in the bed of the right answer and is picked for points. Other places have flowers, eggs, shells or crystals.</summary>
public abstract class Mushroom(MushroomActivity activity) : Interactable(activity)
{
    /// <summary>The height above the ground at which mushrooms are spawned, in metres.</summary>
    public const float MushroomHeight = 0.06f;

    public const string MushroomReactStateName = "React";

    private const float BotReach = 0.9f;
    private const float GrabCrossfadeSeconds = 0.05f;

    /// <summary>Raised when a mushroom has left <see cref="Mushrooms"/>.</summary>
    public static event Action? MushroomsDeleted;

    /// <summary>The mushrooms that nobody has picked yet, the oldest first.</summary>
    public static List<Mushroom> Mushrooms { get; } = [];

    /// <summary>Ends when the mushroom is taken. The masters, which nobody can take, have none.</summary>
    public Transient? Collected { get; private set; }

    public bool CanCollect { get; protected set; }

    /// <summary>Whether magnets ignore the mushroom, as after one has pulled it.</summary>
    public bool IsSucked { get; set; }

    public virtual int Value => 1;

    public override float InteractRange => Settings.MushroomInteractRangeForPlayer;

    public override bool FaceToInteract => false;

    public override bool InteractionRequiresTapRelease => true;

    protected MushroomActivity Activity { get; } = activity;

    /// <summary>Returns a place on one of the two rings of a bed.</summary>
    /// <param name="outter">Whether it is the outer ring.</param>
    public static Vector3 GetManagedRandomPos(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool outter)
    {
        var radius = outter ? Settings.PrimaryMushroomRadius : Settings.SecondaryMushroomRadius;
        var (sine, cosine) = Math.SinCos(index * radiansPerSpawnArea);
        return gardenBed.Position + new Vector3(radius * (float)sine, MushroomHeight, radius * (float)cosine);
    }

    /// <param name="except">A mushroom to leave out, unless it is the only one.</param>
    public static Mushroom? NearestTo(Vector3 place, Mushroom? except = null)
    {
        Mushroom? nearest = null;
        var least = float.MaxValue;
        foreach (var mushroom in Mushrooms)
        {
            var distance = Vector3.DistanceSquared(mushroom.Position, place);
            if (mushroom != except && distance < least)
            {
                nearest = mushroom;
                least = distance;
            }
        }

        return nearest ?? (Mushrooms.Count > 0 ? Mushrooms[0] : null);
    }

    public override bool CanInteract() => CanCollect;

    public override void Interact(Actor actor)
    {
        // Ends the interaction at once, so that the next tap counts.
        if (actor is Player)
            EndInteraction();
        if (!CanCollect || Collected is not { IsDeleted: false } || !Mushrooms.Contains(this))
            return;
        Assert.True(actor is Student, "Mushroom actor is not of type Student");
        PickedUp((Student)actor);
    }

    /// <summary>Moves the mushroom in a straight line.</summary>
    /// <param name="duration">The duration in seconds.</param>
    public Transient MoveTo(Vector3 position, float duration) => Glidex.MoveTo(SceneObject, position, duration, Glidex.EaseType.linear);

    public bool IsBotCloseEnough(Actor actor) => actor.Position.Distance2D(InteractionPoint) <= BotReach;

    /// <summary>Not used at present.</summary>
    public void DisableAnimator()
    {
        if (this.FirstAnimator() is { } animator)
            animator.Enabled = false;
    }

    /// <returns>Whether the student has taken the mushroom.</returns>
    public virtual bool PickedUp(Student student)
    {
        if (student.ActorController.IsStatic || student.ActorController.DenialOfMoving)
            return false;
        if (Collected is not { IsDeleted: false })
            throw new InvalidOperationException("This mushroom was already collected");
        Collected.Delete();
        CanCollect = false;
        NewCoroutine(() => CollectSequence(student));
        if (CreateAbility() is { } ability)
            Ability.Add(Activity, student, ability);
        return true;
    }

    /// <remarks>Despite their names, the "NPC" sound belongs to the child and the "Player" sound to the classmates.</remarks>
    public virtual void PlayPickupSound(Student student) =>
        Activity.Play(student is Player ? Sounds.CollectMushroomNPC : Sounds.CollectMushroomPlayer);

    /// <summary>Puts a mushroom into one of the rings of a bed.</summary>
    protected static T SpawnClone<T>(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary) where T : Mushroom =>
        SpawnClone<T>(gardenBed.Activity, GetManagedRandomPos(gardenBed, radiansPerSpawnArea, index, primary));

    /// <summary>Puts a mushroom at a position, turned by a random angle.</summary>
    protected static T SpawnClone<T>(MushroomActivity activity, Vector3 position) where T : Mushroom =>
        activity.CloneMaster<T>(position, Rotations.FromEuler(0, Rand.NextInt(0, 360), 0));

    /// <summary>Creates the ability that the mushroom gives; null for a plain one.</summary>
    protected virtual Ability? CreateAbility() => null;

    /// <summary>Makes the mushroom grow and lets it be picked.</summary>
    protected virtual void Appear()
    {
        CanCollect = true;
        Activity.Play(Sounds.MushroomAppear);
        var seconds = Rand.NextFloat(Settings.MushroomGrowTimeMin, Settings.MushroomGrowTimeMax);
        Glidex.ScaleFrom(SceneObject, Glidex.Hash("scale", Vector3.Zero, "time", seconds, "easetype", Glidex.EaseType.easeOutBounce));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Mushrooms.Add(this);
        Collected = NewTransient();
        Collected.Deleted += _ =>
        {
            Mushrooms.Remove(this);
            MushroomsDeleted?.Invoke();
        };
        LocalScale = OriginalScale * Rand.NextFloat(Settings.MushroomScaleMin, Settings.MushroomScaleMax);
        Appear();
    }

    private static void Grab(Student student) => student.PlayAnimationOnce(Moves.MushroomGrab, crossfadeDuration: GrabCrossfadeSeconds);

    private IEnumerator CollectSequence(Student student)
    {
        yield return AnimateStudentGrabAndMushroomReact(student);
        // The run may have been quit meanwhile.
        if (MushroomActivityGameState.Instance != null)
            Activity.StudentCollectedMushroom(this, student);
        PlayPickupSound(student);
        Delete();
    }

    /// <summary>The mushroom's jump ends just as the hand closes, whichever of the two takes longer.</summary>
    private IEnumerator AnimateStudentGrabAndMushroomReact(Student student)
    {
        var animator = this.FirstAnimator();
        var reactMs = animator == null ? 0 : AnimationUtility.GetAnimationLength(animator, MushroomReactStateName);
        var grabMs = AnimationUtility.GetAnimationLength(student.ActorController.Animator, Moves.MushroomGrab.Name) / 2;
        if (reactMs > grabMs)
        {
            animator!.Play(MushroomReactStateName);
            yield return reactMs - grabMs;
            Grab(student);
            yield return grabMs;
            yield break;
        }

        Grab(student);
        yield return grabMs - reactMs;
        animator?.Play(MushroomReactStateName);
        yield return reactMs;
    }
}
