using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>Shows up to four cards side by side, each with the letters of a sound and a word that has it. It lasts until the teacher goes on.</summary>
public sealed class PhonicsRevisionActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<PhonicsRevisionScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const int MaximumWordsToShow = 4;
    private const float SecondsBetweenArrivals = 0.07f;

    /// <summary>The width over which the cards are spread, in canvas units.</summary>
    private const float Span = 1450;

    /// <summary>The height of the cards above the middle of the canvas, in canvas units.</summary>
    private const float Height = 50;

    private readonly List<PhonicsRevisionCard> _cards = [];
    private List<WordWithPhonicEmphasis> _wordsWithPhonics = [];
    private PhonicsRevisionCard _cardMaster = null!;

    /// <summary>The latest reading of a card, or null before the first.</summary>
    public Transient? CurrentPlay { get; set; }

    public override bool ShouldShowLoadingIcon => false;

    public override CommonUI.DisplayMode CommonUIDisplayMode => WrenfoldApp.IsWorld ? CommonUI.DisplayMode.InGame : CommonUI.DisplayMode.HIDDEN;

    protected override void CreatePhysicals() => _cardMaster = new PhonicsRevisionCard(this);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return AssetLoader.LoadAssets();
        _wordsWithPhonics = [.. ActivityData.Words.Where(static entry => entry is { Word: not null, Phonic: not null }).Take(MaximumWordsToShow)];
        CreateCards();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        foreach (var (place, card) in _cards.Index())
            Flourish.Arrive(card.SceneObject, SecondsBetweenArrivals * place);
        yield return NewTransient();
    }

    private void CreateCards()
    {
        foreach (var entry in _wordsWithPhonics)
        {
            var card = _cardMaster.Clone();
            card.SetAsElement(entry, AssetLoader);
            _cards.Add(card);
            card.LocalPosition = new Vector3(Span / (_wordsWithPhonics.Count + 1) * _cards.Count - Span / 2, Height, 0);
        }
    }
}
