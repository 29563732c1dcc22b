/*
 * Sets the squirrel's name and animations, and leaves the waiting itself to the base class.
 */
using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the squirrel, who waits at her hotspot.</summary>
public sealed class SquirrelWaitingGames(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Squirrel;

    /// <summary>
    /// PlayAttentionAnimation(false) returns her to this state, where PlayerApproachToInteract by
    /// itself would give ActorAnimations.Default.
    /// </summary>
    protected override Animation IdleAnimation => Moves.Idle;

    protected override Animation AttentionAnimation => Moves.Attention;
}
