using Client.Areas;

namespace Client.Physicals.ActorActivities;

/// <summary>The base class for the behaviour of NPCs that stand at their hotspot, as an obstacle to others.</summary>
public abstract class NPCStandingWait(Area areaScope, NPC npc) : PlayerApproachToInteract(areaScope, npc)
{
    public override void Start()
    {
        Actor.ActorController.SetAsStatic();
        Actor.WarpToDefaultTransform();
        Actor.PlayAnimation(IdleAnimation);
        base.Start();
    }
}
