namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The font size and the case of the letters in the letter matching game.</summary>
public static class LetterMatchActivitySettings
{
    public const float MaxFontSize = 7.0f;

    /// <summary>The probability, from 0 to 1, that the upper-case letter is on the card and not on the dragged tile.</summary>
    public const float CaptilizeChance = 0.5f;
}
