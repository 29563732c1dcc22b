using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>One line of a talk.</summary>
public sealed class DialogueEntry : DialogueNode
{
    public DialogueEntry() => NextId = None;

    public DialogueEntry(DialogueNode other) : base(other) => NextId = other.NextId;

    public DialogueEntry(DialogueEntry other) : this((DialogueNode)other)
    {
        StartEntry = other.StartEntry;
        Responses = other.Responses?.ConvertAll(static response => new DialogueResponse(response));
    }

    public bool StartEntry { get; set; }

    /// <summary>Offered only when no line follows by itself.</summary>
    public List<DialogueResponse>? Responses { get; set; }

    public ActorNames Actor { get; set; }

    public ActorNames TargetActor { get; set; } = ActorNames.Player;

    /// <summary>None: the speaker talks in his usual way.</summary>
    public Animation? ActorAnimation { get; set; }

    /// <summary>None: the listener stands at ease.</summary>
    public Animation? TargetActorAnimation { get; set; }

    public bool RandomizeResponseOrder { get; set; }

    /// <summary>Whether the child has to choose after this line.</summary>
    public bool AsksForResponse => NextId == None && Responses is { Count: > 0 };

    /// <summary>Called when the dialogue leaves this entry; there is nothing to clean up.</summary>
    public void Finish()
    {
    }
}
