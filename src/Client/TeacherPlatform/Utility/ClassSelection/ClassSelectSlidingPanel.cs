/*
 * Lets the teacher page through cards and delivers the chosen class through a future. Create opens
 * the panel and hands back that future, and PreShow draws the first page. The arrows lead through
 * ChangePage to Refresh, which slides the old cards out while new ones slide in. A selected card,
 * the close button and the input blocker all end in Answer, which removes the panel and then
 * completes the future.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassSelectionPanel;
using Client.UIs.DebugMenu;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_.ClassSelection;

namespace Client.TeacherPlatform.Utility.ClassSelection;

/// <summary>A panel in which the teacher selects a class, with three classes on each page.</summary>
public sealed class ClassSelectSlidingPanel : SlidingPanel
{
    /// <summary>
    /// Refresh takes at most this many classes per page, and GetHorizontalPositions throws for
    /// more, so both must keep using the same limit.
    /// </summary>
    private const int CardsPerPage = 3;
    private const float PageTurnSeconds = 0.1f;

    private readonly Automatable _automatable = new();
    private ClassSelectionPanelLayout _layout = null!;
    private List<ClassCard> _cardsOnPage = null!;
    /// <summary>
    /// Create assigns this only after SlidingPanelManager.Create has returned, so code that runs
    /// during that call must not read it.
    /// </summary>
    private Future<Class?> _choice = null!;
    private int _currentPage;

    /// <summary>
    /// The card is discarded here because it is constructed for its scope: AddCard later asks the
    /// scope to clone a ClassCard master.
    /// </summary>
    public ClassSelectSlidingPanel(Scope scope) : base(scope) => _ = new ClassCard(scope);

    public override object PrefabKey => Keys.ClassSelectionPanel;

    public override bool CanBeClosedWithBackground => false;

    /// <summary>
    /// Adding 2 before the integer division rounds up: 6 classes give 8 / 3 = 2 pages, and 7 give 9
    /// / 3 = 3.
    /// </summary>
    private static int TotalPages => (TeacherPlatform.Classes.Count + CardsPerPage - 1) / CardsPerPage;

    /// <returns>The selected class, or null if the teacher closes the panel or the school has no classes.</returns>
    public static Future<Class?> Create(Scope scope)
    {
        var choice = scope.NewFuture<Class?>();
        if (TeacherPlatform.Classes.Count == 0)
            choice.Value = null;
        else
            SlidingPanelManager.Create<ClassSelectSlidingPanel>(scope, PanelSide.Top, autoShow: true)._choice = choice;
        return choice;
    }

    public override void HandleInputBlockerClicked() => Answer(null);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // The list must exist before PreShow, since the first Refresh already animates the
        // previous cards out, even when there are none.
        _cardsOnPage = [];
        _layout = new ClassSelectionPanelLayout(SceneObject);
        _layout.CloseButton.OnClick += () => Answer(null);
        _layout.LeftArrow.OnClick += () => ChangePage(-1);
        _layout.RightArrow.OnClick += () => ChangePage(1);
    }

    protected override void PreShow()
    {
        _currentPage = 0;
        Refresh(-1);
    }

    /// <summary>Returns the centres of equally wide slots for the cards, in units of the holder's width.</summary>
    /// <param name="count">The number of cards.</param>
    /// <param name="direction">The offset of all cards: 0 is inside the holder, 1 is to its right, and -1 to its left.</param>
    private static float[] GetHorizontalPositions(int count, int direction)
    {
        if (count > CardsPerPage)
            throw new ArgumentException($"Can't have more than {CardsPerPage} items on screen at once");
        // Three cards at direction 0 get about -0.33, 0 and 0.33, and at direction 1 about 0.67, 1
        // and 1.33. A single card lands at 0, the middle.
        return [.. Enumerable.Range(0, count).Select(slot => direction + (slot + 0.5f) / count - 0.5f)];
    }

    private static void SetArrow(TeacherDashboardButton arrow, UiImage image, bool isEnabled)
    {
        arrow.Interactable = isEnabled;
        image.Color = TeacherPlatformColours.GetColor(isEnabled ? FontColour.RDDarkPurple : FontColour.RDLightGrey);
    }

    private void ChangePage(int direction)
    {
        // Math.Clamp throws if its upper bound is below 0. Create opens no panel for an empty
        // class list, which keeps the bound valid as long as the list is not emptied meanwhile.
        _currentPage = Math.Clamp(_currentPage + direction, 0, TotalPages - 1);
        Refresh(direction);
    }

    private void Answer(Class? chosen)
    {
        if (_choice.IsDeleted)
            return;
        // The panel goes first, so that whoever reacts to the value does so after its deletion was
        // requested.
        DeletePanel();
        _choice.Value = chosen;
    }

    /// <summary>Shows the cards of the current page.</summary>
    /// <param name="direction">The side from which the new cards slide in: 1 is the right, -1 the left.</param>
    private void Refresh(int direction)
    {
        RefreshArrows();
        // This has to precede the new assignment of _cardsOnPage, from which it takes the old
        // cards.
        DeleteCardsInList(direction);
        _layout.PageNumbersText.Text = $"{_currentPage + 1} / {TotalPages}";
        // With 7 classes, page index 2 skips 6 and shows one card. The query is stored as a list
        // so that AddCard runs once per class.
        _cardsOnPage = [.. TeacherPlatform.Classes.Skip(_currentPage * CardsPerPage).Take(CardsPerPage).Select(AddCard)];
        MoveAllCards(_cardsOnPage, direction, 0);
        _automatable.RequiresAction(_cardsOnPage.ConvertAll<Action>(static card => card.Press));
    }

    private void RefreshArrows()
    {
        SetArrow(_layout.LeftArrow, _layout.LeftArrowImage, _currentPage > 0);
        SetArrow(_layout.RightArrow, _layout.RightArrowImage, _currentPage + 1 < TotalPages);
    }

    private void DeleteCardsInList(int direction)
    {
        // The local variable keeps hold of the old list, because Refresh replaces the field before
        // the animation ends and the callback deletes the cards. They leave on the side opposite
        // to the new ones: direction 1 sends them left.
        var oldCards = _cardsOnPage;
        MoveAllCards(oldCards, 0, -direction).Deleted += _ => oldCards.ForEach(static card => card.Delete());
    }

    private ClassCard AddCard(Class cl, int indexOnPage)
    {
        var card = SetDependant(Scope.CloneMaster<ClassCard>());
        card.AppendTo(_layout.CardHolder);
        card.SetValues(cl);
        // The index counts through all pages, so a class keeps its colour when the teacher pages
        // back: the first card of page index 1 gets 3.
        card.SetColour(_currentPage * CardsPerPage + indexOnPage);
        card.OnSelected += Answer;
        return card;
    }

    private Transient MoveAllCards(List<ClassCard> cards, int from, int to)
    {
        var start = GetHorizontalPositions(cards.Count, from);
        var end = GetHorizontalPositions(cards.Count, to);
        return AnimateFor(PageTurnSeconds, progress => SetAllPositions(cards, [.. start.Zip(end, (first, last) => float.Lerp(first, last, progress))]));
    }

    private void SetAllPositions(List<ClassCard> cards, float[] positions)
    {
        // Positions are fractions of the holder's width, which is read at each step so that a
        // change of size is followed. At a width of 900, -0.33 becomes roughly -300.
        var width = _layout.CardHolder.Get<UiRect>()!.Size.X;
        foreach (var (card, position) in cards.Zip(positions))
            card.SetHorizontalPosition(width * position);
    }
}
