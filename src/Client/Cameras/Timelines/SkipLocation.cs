namespace Client.TimelineExtensions;

public enum SkipLocation
{
    Start = 0,
    End = 1,
}
