namespace Client.Activities;

/// <summary>What all activities share.</summary>
public static class GlobalActivitySettings
{
    /// <summary>The accuracy from which on a spoken answer counts.</summary>
    public static float SpeechRecognitionThreshold { get; set; } = 0.15f;
}
