namespace Client.Activities.RobotTalk;

/// <summary>The tuning values of robot talk.</summary>
public static class RobotTalkActivitySettings
{
    public const float GreatAccuracyThreshold = 0.5f;
    public const float GoodAccuracyThreshold = 0.25f;
    public const float MaxPitch = 2;
    public const float MinPitch = 0.5f;
    public const int MaxQuestion = 5;

    /// <summary>The recording time for a sentence, in seconds.</summary>
    public const float SpeechRecordingDuration = 3.2f;

    /// <summary>The recording time for a single word, in seconds.</summary>
    public const float SpeechRecordingDurationShort = 2.7f;
}
