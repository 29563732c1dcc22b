using Client.Areas;

namespace Client.Physicals.ActorActivities;

/// <summary>An animal that stays on its spot, and that others walk around.</summary>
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
