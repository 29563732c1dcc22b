using Client.Stories;

namespace Client.Dialogue;

/// <summary>An answer that the child can choose.</summary>
public sealed class DialogueResponse : DialogueNode
{
    public DialogueResponse() => NextId = None;

    public DialogueResponse(DialogueNode other) : base(other) => NextId = other.NextId;

    /// <summary>Who plays <see cref="ActorAnimation"/> when this is chosen.</summary>
    public ActorNames Actor { get; set; }

    public Animation? ActorAnimation { get; set; }

    /// <summary>The key of a picture that stands on the button in place of the text.</summary>
    public object? IconResponse { get; set; }

    public override string ToString() => $"\"{RawText}\" goto: {NextId}";
}
