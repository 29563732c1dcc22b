using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Scenes;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>Shows pages of up to three cards. A tap on a card plays the first sound of its word, and then the word.</summary>
public class PhonicsCheckActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<EmptyScene>(activityData, activity)
{
    private const int NumberOfCardsPerPage = 3;

    private PhonicsCheckUI _ui = null!;

    protected override void CreatePhysicals() => _ui = CreateUI();

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.Layout.SceneBGImage);
        yield return LoadWords();
        yield return _ui.CreateCards(Words, AssetLoader, NumberOfCardsPerPage);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _ui.Instantiate();
        yield return _ui;
    }

    protected virtual PhonicsCheckUI CreateUI() => new(this);
}
