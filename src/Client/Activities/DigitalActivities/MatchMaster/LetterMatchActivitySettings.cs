namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>How the letters of the matching game look.</summary>
public static class LetterMatchActivitySettings
{
    public const float MaxFontSize = 7.0f;

    /// <summary>The chance that the card, and not the tile, has the capital.</summary>
    public const float CaptilizeChance = 0.5f;
}
