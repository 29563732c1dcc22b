using System.Numerics;

namespace Client.Activities.Storybook2;

/// <summary>Tuning values of the level book reader. Times are in seconds.</summary>
public static class Storybook2ActivitySettings
{
    /// <summary>Whether the overview button exists.</summary>
    public static readonly bool EnablePageOverview = true;

    /// <summary>Whether the full-screen buttons exist.</summary>
    public static readonly bool EnableFullscreen = true;

    /// <summary>The scale of the book outside full screen.</summary>
    public const float DefaultScale = 0.8f;

    /// <summary>The vertical pivot of the book in full screen within the parent dashboard, which moves the book to the top.</summary>
    public const float FullscreenScale = 1;

    public const float FullscreenTransitionTime = 0.33f;

    /// <summary>The time in which the corner of a page curls up or down.</summary>
    public const float FakeCurlTime = 0.2f;

    /// <summary>
    /// The pause of the automatic reading after the first page turn, after each line, and after a speech bubble that was already playing when it started.
    /// </summary>
    /// <remarks>When a book with title audio is opened, the reading starts after the length of that audio plus this time.</remarks>
    public const float DelayAutoplayLines = 1;

    /// <summary>The pause after each clip of a speech bubble.</summary>
    public const float DelaySpeechBubbleClips = 0.5f;

    /// <summary>The scale of the book in full screen.</summary>
    public static readonly Vector3 FullscreenLocalScale = Vector3.One;
}
