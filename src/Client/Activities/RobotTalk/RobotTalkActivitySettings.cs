namespace Client.Activities.RobotTalk;

/// <summary>The tuning values of robot talk.</summary>
public static class RobotTalkActivitySettings
{
    /// <summary>The recognition accuracy from which the robot is delighted, from 0 to 1.</summary>
    public const float GreatAccuracyThreshold = 0.5f;

    /// <summary>The recognition accuracy from which an answer counts as correct, from 0 to 1.</summary>
    public const float GoodAccuracyThreshold = 0.25f;

    /// <summary>The pitch factor at the top of the robot's lever.</summary>
    public const float MaxPitch = 2;

    /// <summary>The pitch factor at the bottom of the robot's lever.</summary>
    public const float MinPitch = 0.5f;

    /// <summary>The number of sentences in a game.</summary>
    public const int MaxQuestion = 5;

    /// <summary>The recording time for a sentence, in seconds.</summary>
    public const float SpeechRecordingDuration = 3.2f;

    /// <summary>The recording time for a single word, in seconds.</summary>
    public const float SpeechRecordingDurationShort = 2.7f;
}
