namespace Client.Activities.Storybook2;

/// <summary>Where a bubble is, seen from who speaks.</summary>
public enum SpeechBubbleDirection
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}
