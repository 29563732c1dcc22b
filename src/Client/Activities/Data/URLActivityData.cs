namespace Client.Activities;

/// <summary>The web address of the content that an activity shows.</summary>
public sealed class URLActivityData : ActivityData
{
    public URLActivityData(string? displayName, string? contentUrl)
    {
        DisplayName = displayName;
        ContentUrl = contentUrl;
    }

    public string? ContentUrl { get; }
}
