namespace Client.Activities.Storybook2;

/// <summary>The position of a speech bubble relative to its speaker, which decides how the bubble's picture is mirrored.</summary>
public enum SpeechBubbleDirection
{
    UpperLeft = 0,
    UpperRight = 1,
    LowerLeft = 2,
    LowerRight = 3,
}
