namespace Client.Activities.Storybook2;

/// <summary>Where a speech bubble lies as seen from the speaker, which decides how its picture is mirrored.</summary>
public enum SpeechBubbleDirection
{
    UpperLeft = 0,
    UpperRight = 1,
    LowerLeft = 2,
    LowerRight = 3,
}
