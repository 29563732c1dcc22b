namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>How long the game is, and how quickly its buttons come and go.</summary>
public static class SameOrDifferentActivitySettings
{
    public const int Rounds = 5;

    /// <summary>In seconds.</summary>
    public const float ButtonScalingDuration = 0.5f;
}
