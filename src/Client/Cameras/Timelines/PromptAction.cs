namespace Client.TimelineExtensions;

/// <summary>The effects that a tap on the prompt button can have on the timeline.</summary>
public enum PromptAction
{
    Nothing,
    ScrubToEnd,
    ScrubToStart,
    EndTimeline,
}
