using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>One spoken line of a dialogue.</summary>
public sealed class DialogueEntry : DialogueNode
{
    public DialogueEntry() => NextId = None;

    /// <summary>Copies only what all nodes have. Not used at present.</summary>
    public DialogueEntry(DialogueNode other) : base(other) => NextId = other.NextId;

    /// <summary>Copies the line and its responses, but not their actors, animations, icons and random order. Not used at present.</summary>
    public DialogueEntry(DialogueEntry other) : this((DialogueNode)other)
    {
        StartEntry = other.StartEntry;
        Responses = other.Responses?.ConvertAll(static response => new DialogueResponse(response));
    }

    public bool StartEntry { get; set; }

    /// <summary>Offered only when the entry has no next entry.</summary>
    public List<DialogueResponse>? Responses { get; set; }

    public ActorNames Actor { get; set; }

    public ActorNames TargetActor { get; set; } = ActorNames.Player;

    /// <summary>Null for the speaker's default talk animation.</summary>
    public Animation? ActorAnimation { get; set; }

    /// <summary>Null for the listener's default end animation.</summary>
    public Animation? TargetActorAnimation { get; set; }

    /// <summary>Whether the responses are offered in a new random order each time. No dialogue does so at present.</summary>
    public bool RandomizeResponseOrder { get; set; }

    /// <summary>Whether the player has to choose a response after this line.</summary>
    public bool AsksForResponse => NextId == None && Responses is { Count: > 0 };

    /// <summary>Called when the whole line has been shown. It does nothing.</summary>
    public void Finish()
    {
    }
}
