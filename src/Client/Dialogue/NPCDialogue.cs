using System;
using System.Collections.Generic;

namespace Client.Dialogue;

/// <summary>The stock dialogues of one NPC. Not used at present.</summary>
public sealed class NPCDialogue
{
    public List<DialogueSequence> DefaultDialogue { get; } = [];

    /// <summary>The dialogues about a topic of the curriculum, by the topic's id.</summary>
    public Dictionary<Guid, List<DialogueSequence>> ChunkDefaultDialogue { get; } = [];

    public void AddDialogue(DialogueSequence dialogue) => DefaultDialogue.Add(dialogue);

    public void RemoveDialogue(DialogueSequence dialogue) => DefaultDialogue.Remove(dialogue);
}
