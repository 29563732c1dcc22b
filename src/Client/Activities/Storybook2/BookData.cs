using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>What a level book says of itself.</summary>
public sealed class BookData : AuthoredAsset
{
    public string Title = "";
    public int SpreadCount;
    public AudioClip? TitleAudio;
}
