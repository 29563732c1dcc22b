/*
 * Builds an actor from its configuration, ties it to the two positions of its hotspot, and
 * forwards name, place and visibility to these two objects.
 */
using Client.EditorWorldData;
using Client.NPCs;
using Client.Stories;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>An NPC of an area: its actor, configuration and dialogue camera.</summary>
public sealed class NPC
{
    public NPC(Scope scope, NPCConfiguration npcConfig)
    {
        // Set first, because Location reads it below. The hotspot must have both a player and an
        // NPC position.
        Config = npcConfig;
        Actor = npcConfig.CreateActor(scope);
        Actor.CustomInteractionPointTransform = Location.PlayerPosition!.Transform;
        Actor.DefaultTransform = Location.NpcPosition!.Transform;
        // Comes last, so that the camera receives an NPC whose actor and configuration are already
        // set.
        DialogueCamera = new NPCDialogueCamera(this);
    }

    public Actor Actor { get; }

    public NPCDialogueCamera DialogueCamera { get; }

    public NPCConfiguration Config { get; }

    public ActorNames ActorName => Actor.ActorName;

    public RuntimeObjectNpcHotspot Location => Config.Location;

    public void Hide() => Actor.SetActive(false);

    /// <summary>Not used at present.</summary>
    public void AddProp(Physical prop) => prop.SetParentAndReset(Actor.PropBone);

    public override string ToString() => ActorName.ToString();
}
