using Client.Areas;
using Client.NPCs;
using Client.Physicals.Characters;
using Client.Stories;

namespace Client.Physicals.ActorActivities;

/// <summary>The stork sits on her spot and does not turn round.</summary>
public sealed class StorkWaiting : NPCStandingWait
{
    public StorkWaiting(Area areaScope, NPC npc) : base(areaScope, npc) =>
        _ = new SpotFurniture(areaScope, Assets.World.Misc.PaintersStool, Actor.DefaultTransform);

    public override ActorNames ActorName => ActorNames.Stork;

    protected override bool KeepFaceToPlayerWhileCallingAttention => false;

    public override void Start()
    {
        base.Start();
        ((Stork)Actor).MoveToDefaultLocation();
    }
}
