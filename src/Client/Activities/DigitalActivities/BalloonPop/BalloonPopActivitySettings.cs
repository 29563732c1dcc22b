namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>The durations of the balloon game, in seconds, and the number of misses that end it.</summary>
public static class BalloonPopActivitySettings
{
    public const float GameDuration = 60;
    public const float TimeBetweenBalloons = 1;
    public const int InvalidPopsAllowed = 3;
    public const float PopAnimationDuration = 1;
    public const float BalloonLifeSpan = 10;
}
