using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>Keeps the otter standing at its hotspot. Not used at present.</summary>
public sealed class OtterWaitingStorybook(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Otter;

    protected override Animation AttentionAnimation => Moves.Attention;
}
