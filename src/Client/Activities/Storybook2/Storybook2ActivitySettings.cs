namespace Client.Activities.Storybook2;

/// <summary>Times are in seconds.</summary>
public static class Storybook2ActivitySettings
{
    public const float DefaultScale = 0.8f;
    public const float FullscreenScale = 1;
    public const float FullscreenTransitionTime = 0.33f;
    public const float FakeCurlTime = 0.2f;
    public const float DelayAutoplayLines = 1;
    public const float DelaySpeechBubbleClips = 0.5f;
}
