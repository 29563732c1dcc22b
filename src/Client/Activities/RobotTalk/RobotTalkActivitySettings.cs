namespace Client.Activities.RobotTalk;

/// <summary>How strict the robot is, and how long a talk lasts.</summary>
public static class RobotTalkActivitySettings
{
    public const float GreatAccuracyThreshold = 0.5f;
    public const float GoodAccuracyThreshold = 0.25f;
    public const float MaxPitch = 2;
    public const float MinPitch = 0.5f;
    public const int MaxQuestion = 5;

    /// <summary>In seconds.</summary>
    public const float SpeechRecordingDuration = 3.2f;

    /// <summary>For a single word.</summary>
    public const float SpeechRecordingDurationShort = 2.7f;
}
