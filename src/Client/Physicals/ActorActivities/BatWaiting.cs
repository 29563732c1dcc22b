using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The bat hovers over its spot.</summary>
public sealed class BatWaiting(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Bat;

    protected override Animation IdleAnimation => Moves.IdleFlying;

    protected override Animation AttentionAnimation => Moves.Attention;
}
