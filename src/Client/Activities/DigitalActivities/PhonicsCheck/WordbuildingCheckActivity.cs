using Client.Entities.ActivityLauncher;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Cards that sound out their whole words, letter by letter.</summary>
public sealed class WordbuildingCheckActivity(WordListActivityData activityData, ActivitySequence activity) : PhonicsCheckActivity(activityData, activity)
{
    protected override PhonicsCheckUI CreateUI() => new WordbuildingCheckUI(this);
}
