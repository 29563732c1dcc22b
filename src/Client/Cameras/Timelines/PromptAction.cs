namespace Client.TimelineExtensions;

/// <summary>What a tap on the prompt button does besides ending the wait: the timeline can jump to an end of the clip, or end. Not used at present.</summary>
public enum PromptAction
{
    Nothing,
    ScrubToEnd,
    ScrubToStart,
    EndTimeline,
}
