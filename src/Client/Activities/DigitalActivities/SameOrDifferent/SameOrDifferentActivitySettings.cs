namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>The greatest number of rounds in the "same or different" game, and the speed of its buttons.</summary>
public static class SameOrDifferentActivitySettings
{
    public const int Rounds = 5;

    /// <summary>The time in which a button appears or disappears, in seconds.</summary>
    public const float ButtonScalingDuration = 0.5f;
}
