namespace Tools.CommonUniversal;

/// <summary>An attachment shown below a <see cref="SlackMessage"/>.</summary>
public sealed class SlackMessageAttachment
{
    public string? text;
    public string? title;
    public string? image_url;
}
