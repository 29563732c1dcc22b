using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Scenes;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Cards that sound out how their words begin, three to a page.</summary>
public class PhonicsCheckActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<EmptyScene>(activityData, activity)
{
    public PhonicsCheckUI UI { get; private set; } = null!;

    protected override void CreatePhysicals() => UI = new PhonicsCheckUI(this);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.SceneLayout.SceneBGImage);
        yield return LoadWords();
        yield return UI.LoadCards(Words.ConvertAll(word => CreateCard(word, AssetsOf(word))));
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        UI.Instantiate();
        UI.Navigate(0);
        yield return UI;
    }

    protected virtual PhonicFlashCard CreateCard(CurriculumWord word, WordAssets assets) => new(this, word, assets, UI.Narration, emphasisIndex: 0);
}
