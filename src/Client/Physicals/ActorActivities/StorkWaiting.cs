using Client.Areas;
using Client.Physicals.Characters;
using Client.Stories;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the stork, who sits on the art chest and does not turn to the player.</summary>
public sealed class StorkWaiting(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Stork;

    protected override bool KeepFaceToPlayerWhileCallingAttention => false;

    public override void Start()
    {
        base.Start();
        ((Stork)Actor).MoveToDefaultLocation();
    }
}
