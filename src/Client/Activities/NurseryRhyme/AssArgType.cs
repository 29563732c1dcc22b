namespace Client.Activities;

/// <summary>What a text is that leads to subtitles.</summary>
public enum AssArgType
{
    PathToFile = 0,
    Content = 1,
}
