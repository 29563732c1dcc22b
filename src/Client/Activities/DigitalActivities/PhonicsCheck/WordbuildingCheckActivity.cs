using Client.Entities.ActivityLauncher;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Shows pages of cards that read their words aloud sound by sound.</summary>
public sealed class WordbuildingCheckActivity(WordListActivityData activityData, ActivitySequence activity) : PhonicsCheckActivity(activityData, activity)
{
    protected override PhonicsCheckUI CreateUI() => new WordbuildingCheckUI(this);
}
