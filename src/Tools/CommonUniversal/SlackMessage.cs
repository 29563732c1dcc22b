namespace Tools.CommonUniversal;

/// <summary>A message to a chat, in the words of the service that takes it.</summary>
public sealed class SlackMessage
{
    public string? channel;
    public string? text;
    public string mrkdwn = "true";
    public SlackMessageAttachment[] attachments = [];
}
