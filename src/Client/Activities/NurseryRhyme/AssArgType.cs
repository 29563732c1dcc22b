namespace Client.Activities;

/// <summary>The meaning of a text argument that specifies subtitles: the path of a subtitle file, or its content. Only Content is used at present.</summary>
public enum AssArgType
{
    PathToFile = 0,
    Content = 1,
}
