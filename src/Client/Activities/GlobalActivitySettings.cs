namespace Client.Activities;

/// <summary>Settings that all activities share.</summary>
public static class GlobalActivitySettings
{
    /// <summary>The seconds that a child may hesitate before a game helps.</summary>
    public const float HesitationSeconds = 7;

    /// <summary>The lowest recognition accuracy at which a spoken answer counts as correct.</summary>
    public const float SpeechRecognitionThreshold = 0.15f;
}
