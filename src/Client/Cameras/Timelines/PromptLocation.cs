namespace Client.TimelineExtensions;

/// <summary>The parts of a clip at which the prompt button can appear. Not used at present.</summary>
public enum PromptLocation
{
    Start,
    End,
    Any,
}
