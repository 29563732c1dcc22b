using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Bulldog.BulldogController.BulldogControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>Keeps the bulldog standing at its hotspot. Not used at present.</summary>
public sealed class BulldogWaitingStorybook(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Bulldog;

    protected override Animation AttentionAnimation => Moves.Attention;
}
