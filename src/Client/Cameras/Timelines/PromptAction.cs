namespace Client.TimelineExtensions;

/// <summary>What the tap does to a timeline.</summary>
public enum PromptAction
{
    Nothing,
    ScrubToEnd,
    ScrubToStart,
    EndTimeline,
}
