/*
 * Gives the inherited wandering loop the otter's name, its attention animation and the places to
 * walk between.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the otter, who walks along the water.</summary>
public sealed class OtterWanderingAround(Area areaScope, NPC npc) : NPCWanderingAround(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Otter;

    protected override Animation AttentionAnimation => Moves.Attention;

    /// <summary>
    /// Read again before each walk, which starts by excluding the last destination; after a blocked
    /// walk, any place may be drawn.
    /// </summary>
    protected override RuntimeObjectGroup Path => FishingHoleAreaData.Global.OtterPositionGroup;
}
