/*
 * Gives NPCStandingWait the two animations with which the bat hovers at its default transform, and
 * the name that the NPC must have, or else construction throws.
 */
using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the bat, which hovers at its hotspot.</summary>
public sealed class BatWaiting(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Bat;

    protected override Animation IdleAnimation => Moves.IdleFlying;

    protected override Animation AttentionAnimation => Moves.Attention;
}
