/*
 * Sends player actions as analytics events, and does nothing outside the World edition.
 */
namespace Client.Account;

/// <summary>Records statistics about what the player does in the world.</summary>
public static class InteractiveWorldObserver
{
    /// <summary>
    /// The member names become the event text, so renaming one changes what is sent.
    /// </summary>
    public enum Action
    {
        JoinHackysack = 0,
        JoinYoyo = 1,
        JoinPicnic = 2,
        JoinTalking = 3,
        InteractWith = 4,
        PlayActivity = 5,
        CompleteActivity = 6,
        RestartActivity = 7,
        QuitActivity = 8,
        ScoreActivity = 9,
    }

    public static void Report(Action act, string? target)
    {
        // WorldService can be null otherwise. InteractWith and "door" give "InteractWith/door"; a
        // null or empty target gives "InteractWith".
        if (WrenfoldApp.IsWorld)
            Pellora.WorldService!.Analytics.SendAnalyticEvent(string.IsNullOrEmpty(target) ? act.ToString() : $"{act}/{target}");
    }
}
