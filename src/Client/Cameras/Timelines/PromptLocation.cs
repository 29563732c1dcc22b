namespace Client.TimelineExtensions;

/// <summary>Where in its clip a button appears.</summary>
public enum PromptLocation
{
    Start,
    End,
    Any,
}
