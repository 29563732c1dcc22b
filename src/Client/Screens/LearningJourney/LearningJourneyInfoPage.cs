using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.LearningJourney.LearningJourneyInfoPage;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.LearningJourney;

/// <summary>The first page of a learning journey, with pictures of its words. A tap on a picture speaks the word.</summary>
public sealed class LearningJourneyInfoPage : LearningJourneyPage
{
    public const int MaxLearningElementsToDisplay = 8;

    private readonly LearningContentIcon _learningContentIcon;
    private LearningJourneyInfoPageLayout _layout = null!;

    /// <remarks>The icon's master loads with the other physicals of the scope.</remarks>
    public LearningJourneyInfoPage(Scope scope) : base(scope) => _learningContentIcon = new LearningContentIcon(scope);

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyInfoPage;

    public override UiRect MainRectTransform => _layout.RectTransform;

    /// <param name="words">All words of the journey; the first ones are shown.</param>
    /// <param name="assets">The assets of the words in the same order, at least for those that are shown.</param>
    public void SetLearningElements(List<CurriculumWord> words, List<WordAssets> assets)
    {
        var shown = words.Take(MaxLearningElementsToDisplay).ToList();
        SetLearningContentText(shown);
        foreach (var word in assets.Take(shown.Count))
            AddIcon(word);
    }

    /// <summary>Inserts the words into the sentence from the template.</summary>
    public void SetLearningContentText(List<CurriculumWord> words) =>
        _layout.LearningContentText.Text = string.Format(_layout.LearningContentText.Text, string.Join(", ", words.Select(static word => word.Text)));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyInfoPageLayout(SceneObject);
        _layout.StartLessonButton.OnClick += Click;
    }

    private void AddIcon(WordAssets word)
    {
        var icon = _learningContentIcon.Clone();
        icon.SetParentAndReset(_layout.LearningContentIconsParent);
        icon.SetImage(word.Texture);
        icon.OnClick += () => FMODEvent.PlayOneShotWithAudioClip(Scope, word.AudioClip!);
    }
}
