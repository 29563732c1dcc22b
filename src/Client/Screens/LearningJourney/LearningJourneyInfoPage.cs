using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.LearningJourney.LearningContentIcon;
using Client.Layouts.Screens.LearningJourney.LearningJourneyInfoPage;
using Client.Learning;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;
using Keys = Client.Assets.Screens.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The first page: pictures of the journey's words, which say their word when they are tapped.</summary>
public sealed class LearningJourneyInfoPage(Scope scope) : LearningJourneyPage(scope)
{
    public const int MaxLearningElementsToDisplay = 8;

    private LearningJourneyInfoPageLayout _layout = null!;

    public override object PrefabKey => Keys.LearningJourneyInfoPage;

    /// <param name="assets">Those of the first words, as many as shall be shown.</param>
    public void SetLearningElements(List<CurriculumWord> words, List<WordAssets> assets)
    {
        _layout.LearningContentText.Text =
            string.Format(Strings.LearningJourney.LearningElementsList, string.Join(", ", words.Take(assets.Count).Select(static word => word.Text)));
        assets.ForEach(AddIcon);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return LoadAsync<ObjectTemplate>(Keys.LearningContentIcon);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyInfoPageLayout(SceneObject);
        _layout.StartLessonButton.OnClick += Click;
    }

    private void AddIcon(WordAssets word)
    {
        var icon = Scope.Instantiate(Keys.LearningContentIcon);
        icon.Transform.ResetLocalTransform(_layout.LearningContentIconsParent.Transform);
        var layout = new LearningContentIconLayout(icon);
        layout.RawImage.Texture = word.Texture;
        layout.Button.OnClick += () =>
        {
            Flourish.Bounce(icon);
            FMODEvent.PlayOneShotWithAudioClip(Scope, word.AudioClip!);
        };
    }
}
