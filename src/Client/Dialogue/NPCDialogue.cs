using System;
using System.Collections.Generic;

namespace Client.Dialogue;

/// <summary>A stock of talks for one animal.</summary>
public sealed class NPCDialogue
{
    public List<DialogueSequence> DefaultDialogue { get; } = [];

    /// <summary>By the topic that they belong to.</summary>
    public Dictionary<Guid, List<DialogueSequence>> ChunkDefaultDialogue { get; } = [];

    public void AddDialogue(DialogueSequence dialogue) => DefaultDialogue.Add(dialogue);

    public void RemoveDialogue(DialogueSequence dialogue) => DefaultDialogue.Remove(dialogue);
}
