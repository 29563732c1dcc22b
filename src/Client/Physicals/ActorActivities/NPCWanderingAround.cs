using System.Collections;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Client.Physicals.ActorActivities;

/// <summary>The base class for the behaviour of NPCs that walk from place to place, and stand still while the player is near.</summary>
public abstract class NPCWanderingAround(Area areaScope, NPC npc) : PlayerApproachToInteract(areaScope, npc)
{
    private const int RestMs = 5000;
    private const int BeforeWalkMs = 100;
    private const float TurnSeconds = 1;
    private const float TalkRangeMetres = 1;

    private Transient? _turn;

    public bool WanderingEnabled { get; private set; } = true;

    /// <summary>The places between which the NPC walks.</summary>
    protected abstract RuntimeObjectGroup Path { get; }

    /// <summary>The place that the NPC is walking to or has reached.</summary>
    protected RuntimeObject? Destination { get; private set; }

    /// <summary>Whether the player has turned away on the way here. During a dialogue, the radar is suspended and the NPC stays.</summary>
    private bool IsPlayerGone => Radar is { Running: true, RangeLayer: 0 } && !GameWorldRuntime.Player.Controller.IsHeadingFor(Actor);

    public override void Start()
    {
        // The behaviour may have been stopped while the player stood beside the NPC.
        WanderingEnabled = true;
        Actor.OnPreInteract -= PlayerComingToInteract;
        Actor.OnPreInteract += PlayerComingToInteract;
        base.Start();
    }

    public override void Stop()
    {
        Actor.OnPreInteract -= PlayerComingToInteract;
        base.Stop();
    }

    public override void Interact(Actor actor)
    {
        // The NPC walks again if the player has left its outer range on the way here, but it must stand still during the dialogue.
        PlayerComingToInteract(actor);
        base.Interact(actor);
    }

    /// <summary>Stops the NPC, and lets the player talk to it from the side from which the player comes.</summary>
    public void PlayerComingToInteract(Actor player)
    {
        WanderingEnabled = false;
        _turn?.Delete();
        Actor.ActorController.StopMoving();
        Actor.MakeCustomInteractionPoint(TalkRangeMetres);
    }

    protected override void OnPlayerEnterInnerRange() => WanderingEnabled = false;

    protected override void OnPlayerEnterOuterRange()
    {
        PlayerComingToInteract(GameWorldRuntime.Player);
        Actor.ActorController.SetAsStatic();
    }

    protected override void OnPlayerExitOuterRange()
    {
        Actor.ActorController.SetAsMobile();
        WanderingEnabled = true;
    }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        while (!Actor.IsDeleted)
        {
            if (!WanderingEnabled)
            {
                yield return null;
                WanderingEnabled = IsPlayerGone;
                continue;
            }

            yield return WanderAround(Path.Objects!, Destination == null ? [] : [Destination]);
            yield return StayAt(Destination!);
        }
    }

    /// <summary>A routine for the time between two walks.</summary>
    protected virtual IEnumerator StayAt(RuntimeObject spot)
    {
        yield return RestMs;
    }

    /// <summary>
    /// Walks to a random place, choosing again while the way is blocked, and then turns to the rotation of that place's record. Ends early if the player
    /// comes near.
    /// </summary>
    protected virtual IEnumerator WanderAround(RuntimeObject[] positions, RuntimeObject[] excludes)
    {
        var controller = Actor.ActorController;
        var hasArrived = false;
        Destination = Rand.RandomItem(positions, excludes);
        while (true)
        {
            if (controller.IsStatic)
                controller.SetAsMobile();
            yield return BeforeWalkMs;
            if (!WanderingEnabled)
                yield break;
            Actor.PlayAnimation(ActorAnimations.Default);
            if (controller.WalkToWorldPoint(Destination.Position, allowPartialPath: true, JourneySpeed.Walk) is { } journey)
            {
                journey.JourneySucceeded += _ => hasArrived = true;
                journey.JourneyStuck += static stuck => stuck.Delete();
                yield return Run.SetDependant(journey);
            }

            if (!WanderingEnabled)
                yield break;
            if (hasArrived)
                break;
            Destination = Rand.RandomItem(positions);
        }

        _turn = Run.SetDependant(
            Glidex.RotateTo(Actor.SceneObject, Rotations.ToEuler(Destination.Rotation), TurnSeconds, Glidex.EaseType.linear));
        yield return _turn;
    }
}
