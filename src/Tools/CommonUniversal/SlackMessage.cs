namespace Tools.CommonUniversal;

/// <summary>A chat message, with the field names of the chat service's webhook.</summary>
public sealed class SlackMessage
{
    public string? channel;
    public string? text;
    public string mrkdwn = "true";
    public SlackMessageAttachment[] attachments = [];
}
