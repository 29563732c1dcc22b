using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The authored description of a level book.</summary>
public sealed class BookData : AuthoredAsset
{
    public string Title = "";
    public int SpreadCount;

    /// <summary>The narration of the title page, or null.</summary>
    public AudioClip? TitleAudio;
}
