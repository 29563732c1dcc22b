namespace Tools.CommonUniversal;

/// <summary>A block below a <see cref="SlackMessage"/>.</summary>
public sealed class SlackMessageAttachment
{
    public string? text;
    public string? title;
    public string? image_url;
}
