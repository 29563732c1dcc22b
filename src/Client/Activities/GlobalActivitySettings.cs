namespace Client.Activities;

/// <summary>Settings that activities share.</summary>
public static class GlobalActivitySettings
{
    /// <summary>The lowest recognition accuracy at which a spoken answer counts as correct, unless the activity sets its own.</summary>
    public const float SpeechRecognitionThreshold = 0.15f;
}
