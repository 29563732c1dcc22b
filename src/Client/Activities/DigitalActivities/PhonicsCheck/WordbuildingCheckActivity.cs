using Client.Entities.ActivityLauncher;
using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Cards that sound out their whole words, letter by letter.</summary>
public sealed class WordbuildingCheckActivity(WordListActivityData activityData, ActivitySequence activity) : PhonicsCheckActivity(activityData, activity)
{
    protected override PhonicFlashCard CreateCard(CurriculumWord word, WordAssets assets) => new WordbuildingFlashCard(this, word, assets, UI.Narration);
}
