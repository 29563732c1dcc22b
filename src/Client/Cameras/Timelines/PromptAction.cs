namespace Client.TimelineExtensions;

/// <summary>The effects that a tap on the prompt button can have on the timeline. Not used at present.</summary>
public enum PromptAction
{
    Nothing,
    ScrubToEnd,
    ScrubToStart,
    EndTimeline,
}
