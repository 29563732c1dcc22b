namespace Client.Dialogue;

/// <summary>Leads the talks between the child and the animals. Nobody talks yet.</summary>
public sealed class DialogueManager
{
    public static DialogueManager? Instance { get; private set; }

    public bool DialogueInProgress => false;

    public static void Initialize() => Instance = new DialogueManager();

    internal static void Reset() => Instance = null;
}
