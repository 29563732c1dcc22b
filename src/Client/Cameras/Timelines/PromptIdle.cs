namespace Client.TimelineExtensions;

/// <summary>What a timeline does while it waits for a tap.</summary>
public enum PromptIdle
{
    Loop,
    Pause,

    /// <summary>It plays on, and the button may go away again.</summary>
    None,
}
