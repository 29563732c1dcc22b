using System.Collections.Generic;
using Client.Stories;
using Tech.General;

namespace Client.Dialogue;

/// <summary>Creates one-line dialogues at run time. Not used at present.</summary>
public static class NpcResponses
{
    /// <summary>Creates a greeting with the player's name. Not used at present.</summary>
    public static DialogueSequence GenerateQuickDialogue(ActorNames actorName) =>
        DialogueSequence.OneLine(DialogueNode.WithPlayerName(DefaultDialogue._Generic), null, actorName, ActorNames.Player);

    /// <summary>Not used at present.</summary>
    public static DialogueSequence GetRandomSequence(ActorNames actorName) => GenerateQuickDialogue(actorName);

    /// <summary>Whether an NPC has a dialogue about a topic of the curriculum. Not used at present.</summary>
    public static bool HasChunkSpecificDialogue(ActorNames actorName) => GetImageForChunkSpecificDialogue(actorName) != null;

    /// <summary>Returns the key of the picture for an NPC's dialogue about a topic of the curriculum; always null at present.</summary>
    public static object? GetImageForChunkSpecificDialogue(ActorNames actorName) => null;

    /// <summary>Not used at present.</summary>
    public static DialogueSequence GetRandomData(List<DialogueSequence> list) => Rand.RandomItem(list);
}
