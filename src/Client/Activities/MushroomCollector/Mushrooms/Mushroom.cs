using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>Something that grows in the right bed and is picked for points: in other places a flower, an egg, a shell or a crystal.</summary>
public abstract class Mushroom(MushroomActivity activity) : Interactable(activity)
{
    /// <summary>Above the ground, in metres.</summary>
    public const float MushroomHeight = 0.06f;

    public const string MushroomReactStateName = "React";

    private const float BotReach = 0.9f;
    private const float GrabCrossfade = 0.05f;

    /// <summary>All that nobody has picked yet, the oldest first.</summary>
    public static List<Mushroom> Mushrooms { get; } = [];

    public bool CanCollect { get; private set; }

    /// <summary>Whether a magnet has had its try.</summary>
    public bool IsSucked { get; set; }

    public virtual int Value => 1;

    public override float InteractRange => Settings.MushroomInteractRangeForPlayer;

    public override bool FaceToInteract => false;

    public override bool InteractionRequiresTapRelease => true;

    /// <summary>A sign or the ground behind it must not take the tap.</summary>
    public override int ColliderPriority => 1;

    protected MushroomActivity Activity { get; } = activity;

    public static Mushroom Spawn(MushroomActivity activity, Type kind, Vector3 position)
    {
        var mushroom = (Mushroom)activity.FindMaster(kind)!.CloneInstantiate(position, Rotations.FromEuler(0, Rand.NextInt(0, 360), 0));
        mushroom.Appear();
        return mushroom;
    }

    public static Mushroom? NearestTo(Vector3 place)
    {
        var nearest = (Mushroom?)null;
        var least = float.MaxValue;
        foreach (var mushroom in Mushrooms)
        {
            var distance = Vector3.DistanceSquared(mushroom.Position, place);
            if (distance < least)
            {
                nearest = mushroom;
                least = distance;
            }
        }

        return nearest;
    }

    public static void DeleteAll() => Mushrooms.ToList().ForEach(static mushroom => mushroom.Delete());

    public override bool CanInteract() => CanCollect;

    public override void Interact(Actor actor)
    {
        // At once, so that the next tap counts.
        if (actor is Player)
            EndInteraction();
        Assert.True(actor is Student, "Mushroom actor is not of type Student");
        if (CanCollect && actor.ActorController is { IsStatic: false, DenialOfMoving: false })
            PickedUp((Student)actor);
    }

    public bool IsBotCloseEnough(Actor actor) => actor.Position.Distance2D(InteractionPoint) <= BotReach;

    static Mushroom() => StaticState.Register(static () => Mushrooms.Clear());

    protected virtual Sounds PickupSound(Student student) => student is Player ? Sounds.CollectMushroomNPC : Sounds.CollectMushroomPlayer;

    protected virtual void Appear()
    {
        CanCollect = true;
        Mushrooms.Add(this);
        Deleted += _ => Withdraw();
        Activity.Play(Sounds.MushroomAppear);

        var size = OriginalScale * Rand.NextFloat(Settings.MushroomScaleMin, Settings.MushroomScaleMax);
        LocalScale = Vector3.Zero;
        Glidex.ScaleTo(SceneObject, size, Rand.NextFloat(Settings.MushroomGrowTimeMin, Settings.MushroomGrowTimeMax), Glidex.EaseType.easeOutBounce);
    }

    protected virtual void PickedUp(Student student)
    {
        Withdraw();
        IgnoreRaycast = true;
        NewCoroutine(() => CollectSequence(student));
    }

    private void Withdraw()
    {
        CanCollect = false;
        Mushrooms.Remove(this);
    }

    private IEnumerator CollectSequence(Student student)
    {
        yield return AnimateStudentGrabAndMushroomReact(student);
        if (MushroomActivityGameState.Instance != null)
            Activity.StudentCollectedMushroom(this, student);
        Activity.Play(PickupSound(student));
        Delete();
    }

    /// <summary>The mushroom's jump ends just as the hand closes, whichever of the two takes longer.</summary>
    private IEnumerator AnimateStudentGrabAndMushroomReact(Student student)
    {
        var animator = SceneObject.GetBelow<Animator>()[0];
        var react = AnimationUtility.GetAnimationLength(animator, MushroomReactStateName);
        var reach = AnimationUtility.GetAnimationLength(student.ActorController.Animator, Moves.MushroomGrab.Name) / 2;
        var whole = Math.Max(react, reach);
        After(whole - react, () => animator.Play(MushroomReactStateName, 0, 0));
        // On the upper layer, since a child whose legs are busy takes no taps.
        After(whole - reach, () => student.ActorController.Animator.Enter(Moves.TopLayer.MushroomGrab, Moves.TopLayer.Index, null, GrabCrossfade));
        yield return whole;
    }

    private void After(int milliseconds, Action action)
    {
        if (milliseconds == 0)
            action();
        else
            NewScheduleOnce(milliseconds, action);
    }
}
