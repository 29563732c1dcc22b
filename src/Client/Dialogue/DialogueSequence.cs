using System;
using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>A story point that consists of a dialogue. The dialogue is a graph of lines and responses, and belongs to one NPC.</summary>
public sealed class DialogueSequence(StoryThreadNames? threadName, Guid id) : StoryPoint(threadName, id)
{
    /// <summary>Copies a dialogue with its id, but without its participants, names and place. Not used at present.</summary>
    public DialogueSequence(StoryThreadNames? threadName, DialogueSequence other) : this(threadName, other.StoryPointId)
    {
        Owner = other.Owner;
        RevertDefaultCameraOnDialogueFinished = other.RevertDefaultCameraOnDialogueFinished;
        Entries = other.Entries.ConvertAll(static entry => new DialogueEntry(entry));
    }

    public List<DialogueEntry> Entries { get; set; } = [];

    public ActorNames Owner { get; set; }

    public HashSet<ActorNames> Participants { get; set; } = [];

    /// <summary>Whether the camera should return to its default view. Not used at present: it always returns.</summary>
    public bool RevertDefaultCameraOnDialogueFinished { get; set; } = true;

    /// <summary>Not used at present.</summary>
    public bool InProgress => DialogueManager.Instance?.Current == this;

    public DialogueEntry? GetEntryById(int entryId) => entryId == DialogueNode.None ? null : Entries.Find(entry => entry.Id == entryId);

    public DialogueEntry? GetFirstEntry() => Entries.Find(static entry => entry.StartEntry) ?? GetEntryById(0);

    public override string ToString() => $"{ShortName} - {Owner}";

    /// <summary>Creates a dialogue of a single line that belongs to no story.</summary>
    internal static DialogueSequence OneLine(string text, object? voiceOverSpeech, ActorNames owner, ActorNames target) => new(null, Guid.NewGuid())
    {
        Owner = owner,
        Participants = [owner, target],
        Entries = [new DialogueEntry { RawText = text, Actor = owner, TargetActor = target, VoiceOverSpeech = voiceOverSpeech }],
    };
}
