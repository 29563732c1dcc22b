using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Mole.MoleController.MoleControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>Keeps the mole standing at its hotspot. Not used at present.</summary>
public sealed class MoleWaitingStorybook(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Mole;

    protected override Animation IdleAnimation => Moves.Idle;

    protected override Animation AttentionAnimation => Moves.Attention;
}
