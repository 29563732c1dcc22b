/*
 * Splits the words into pages of cards and shows one page at a time. CreateCards has to run before
 * the piece is instantiated, because PostInstantiate opens the first page through Navigate, which
 * the arrows also use. Subclasses change the kind of card by overriding CreateCard.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>The UI of the phonics check: pages of cards, spread evenly across the screen, and arrows to change the page.</summary>
public class PhonicsCheckUI(Scope scope) : CanvasPiece(scope, Templates.LanguageCheck)
{
    /// <summary>The width over which the cards are spread, in addition to the width of the background.</summary>
    private const float ExtraSpan = 200;

    private const float SecondsBetweenArrivals = 0.07f;

    private readonly List<Page> _pages = [];
    private LanguageCheckLayout _layout = null!;
    /// <summary>
    /// Counts from zero and stays within the pages, as Navigate clamps it.
    /// </summary>
    private int _currentPageIndex;

    /// <summary>Creates and loads the cards of all pages.</summary>
    public IEnumerator CreateCards(List<CurriculumWord> words, IAssetContainer assets, int cardsPerPage)
    {
        // The last page may be shorter: seven words at three per page give pages of 3, 3 and 1.
        foreach (var chunk in words.Chunk(cardsPerPage))
            _pages.Add(new Page([.. chunk.Select(word => CreateCard(word, assets))]));
        yield return DigitalActivitiesUtil.LoadHidden(this, [.. _pages.SelectMany(static page => page.Cards)]);
    }

    /// <summary>Moves forward or back by a number of pages, but not beyond the first or the last page.</summary>
    public void Navigate(int pageStep)
    {
        // A card that is being read aloud would otherwise go on speaking after its page is hidden.
        PhonicFlashCard.AbortCurrentPlay();
        // Stays at zero when there are no pages, which turns off both arrows and the page counter
        // below.
        var last = Math.Max(0, _pages.Count - 1);
        if (_pages.Count > 0)
        {
            _pages[_currentPageIndex].Cards.ForEach(static card => card.SetActive(false));
            _currentPageIndex = Math.Clamp(_currentPageIndex + pageStep, 0, last);
            Arrange(_pages[_currentPageIndex].Cards);
        }

        _layout.PaginationText.Text = $"{_currentPageIndex + 1}/{_pages.Count}";
        _layout.PaginationSceneObject.Active = last > 0;
        _layout.ButtonLeftSceneObject.Active = _currentPageIndex > 0;
        _layout.ButtonRightSceneObject.Active = _currentPageIndex < last;
    }

    protected virtual Physical CreateCard(CurriculumWord word, IAssetContainer assets) =>
        new PhonicFlashCard(Scope, word, assets.Get<WordAssets>(word)?.Texture, emphasisIndex: 0);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LanguageCheckLayout(SceneObject);
        _layout.CardPaginationSceneObject.Active = false;
        // The children are copied to a list first, because destroying them while walking through
        // them could disturb the enumeration.
        foreach (var placeholder in _layout.Row1SceneObject.Transform.Children.Concat(_layout.Row2SceneObject.Transform.Children).ToList())
            placeholder.SceneObject.Destroy();
        SceneObjectName = GetType().Name;
        _layout.GrammarSentenceText.SceneObject.Active = false;
        SetNavigationEvent(_layout.ButtonLeftButton, -1);
        SetNavigationEvent(_layout.ButtonRightButton, 1);
        // A step of zero lays out the first page and sets the counter and arrows.
        Navigate(0);
    }

    private void SetNavigationEvent(UiButton button, int pageStep)
    {
        // Removes earlier handlers, so that one click moves by one step.
        button.ClearClicked();
        button.Clicked += () => Navigate(pageStep);
    }

    private void Arrange(List<Physical> cards)
    {
        var span = _layout.BackgroundRectTransform.Size.X + ExtraSpan;
        foreach (var (place, card) in cards.Index())
        {
            card.SetParentAndReset(SceneObject);
            // Divides the span into one more gap than there are cards, and centres it on zero.
            // With a span of 1200, three cards stand at -300, 0 and 300, and a single card at 0.
            card.LocalPosition = new Vector3(span / (cards.Count + 1) * (place + 1) - span * 0.5f, 0, 0);
            card.SetActive(true);
            Flourish.Arrive(card.SceneObject, SecondsBetweenArrivals * place);
        }
    }

    private sealed record Page(List<Physical> Cards);
}
