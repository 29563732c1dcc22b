namespace Client.Activities.DigitalActivities.SameOrDifferent;

public static class SameOrDifferentActivitySettings
{
    public const int Rounds = 5;

    /// <summary>In seconds.</summary>
    public const float ButtonScalingDuration = 0.5f;
}
