namespace Client.Activities;

public sealed class URLActivityData : ActivityData
{
    public URLActivityData(string? displayName, string? contentUrl)
    {
        DisplayName = displayName;
        ContentUrl = contentUrl;
    }

    public string? ContentUrl { get; }
}
