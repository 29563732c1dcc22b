namespace Client.TimelineExtensions;

/// <summary>The ends of a clip between which a timeline can jump. Not used at present.</summary>
public enum SkipLocation
{
    Start = 0,
    End = 1,
}
