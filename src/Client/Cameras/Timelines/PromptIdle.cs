namespace Client.TimelineExtensions;

/// <summary>The ways in which a timeline behaves while it waits for a tap. Not used at present.</summary>
public enum PromptIdle
{
    Loop,
    Pause,

    /// <summary>The timeline continues, and the button may disappear again.</summary>
    None,
}
