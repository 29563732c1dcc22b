namespace Client.Activities;

/// <summary>Settings that activities and screens share.</summary>
public static class GlobalActivitySettings
{
    /// <summary>The seconds for which a child may hesitate before the program helps.</summary>
    public const float HesitationSeconds = 7;

    /// <summary>The shorter time, in seconds, before the program helps a child who has just answered wrongly or was shown the answer.</summary>
    public const float RepeatedHesitationSeconds = 3;

    /// <summary>The seconds after a choice, such as a colour or a dress, until the program shows how to leave the screen with it.</summary>
    public const float ChosenHesitationSeconds = 3;

    /// <summary>The lowest recognition accuracy at which a spoken answer counts as correct, unless the activity sets its own.</summary>
    public const float SpeechRecognitionThreshold = 0.15f;
}
