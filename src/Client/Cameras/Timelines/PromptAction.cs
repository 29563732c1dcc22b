namespace Client.TimelineExtensions;

/// <summary>What the timeline does after a tap on the prompt button: continue, jump to the end or start of the clip, or stop. Not used at present.</summary>
public enum PromptAction
{
    Nothing,
    ScrubToEnd,
    ScrubToStart,
    EndTimeline,
}
