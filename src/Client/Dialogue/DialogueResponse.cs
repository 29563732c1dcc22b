using Client.Stories;

namespace Client.Dialogue;

/// <summary>A response that the player can choose.</summary>
public sealed class DialogueResponse : DialogueNode
{
    public DialogueResponse() => NextId = None;

    /// <summary>Copies only what all nodes have. Not used at present.</summary>
    public DialogueResponse(DialogueNode other) : base(other) => NextId = other.NextId;

    /// <summary>The actor that plays <see cref="ActorAnimation"/> when the response is chosen.</summary>
    public ActorNames Actor { get; set; }

    public Animation? ActorAnimation { get; set; }

    /// <summary>The key of a picture that the button shows instead of the text.</summary>
    public object? IconResponse { get; set; }

    public override string ToString() => $"\"{RawText}\" goto: {NextId}";
}
