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

/// <summary>Asks which class the teacher is teaching, three classes to a page.</summary>
public sealed class ClassSelectSlidingPanel : SlidingPanel
{
    private const int CardsPerPage = 3;
    private const float TurnSeconds = 0.1f;

    private readonly Automatable _automatable = new();
    private ClassSelectionPanelLayout _layout = null!;
    private List<ClassCard> _cardsOnPage = null!;
    private Future<Class?> _choice = null!;
    private int _currentPage;

    public ClassSelectSlidingPanel(Scope scope) : base(scope) => _ = new ClassCard(scope);

    public override object PrefabKey => Keys.ClassSelectionPanel;

    public override bool CanBeClosedWithBackground => false;

    private static int TotalPages => (TeacherPlatform.Classes.Count + CardsPerPage - 1) / CardsPerPage;

    /// <returns>The class that is chosen; null if the teacher closes the panel, or the school has none.</returns>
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
        _cardsOnPage = [];
        _layout = new ClassSelectionPanelLayout(SceneObject);
        _layout.CloseButton.OnClick += () => Answer(null);
        _layout.LeftArrow.OnClick += () => ShowPage(_currentPage - 1, -1);
        _layout.RightArrow.OnClick += () => ShowPage(_currentPage + 1, 1);
    }

    protected override void PreShow() => ShowPage(0, -1);

    private static void SetArrow(TeacherDashboardButton arrow, UiImage image, bool leadsOn)
    {
        arrow.Interactable = leadsOn;
        image.Color = TeacherPlatformColours.GetColor(leadsOn ? FontColour.RDDarkPurple : FontColour.RDLightGrey);
    }

    private void Answer(Class? chosen)
    {
        if (_choice.IsDeleted)
            return;
        DeletePanel();
        _choice.Value = chosen;
    }

    /// <param name="direction">The side from which the new cards come: 1 is the right.</param>
    private void ShowPage(int page, int direction)
    {
        _currentPage = page;
        SetArrow(_layout.LeftArrow, _layout.LeftArrowImage, page > 0);
        SetArrow(_layout.RightArrow, _layout.RightArrowImage, page + 1 < TotalPages);
        _layout.PageNumbersText.Text = $"{page + 1} / {TotalPages}";

        var old = _cardsOnPage;
        Slide(old, 0, -direction).Deleted += _ => old.ForEach(static card => card.Delete());
        _cardsOnPage = [.. TeacherPlatform.Classes.Skip(page * CardsPerPage).Take(CardsPerPage).Select(AddCard)];
        Slide(_cardsOnPage, direction, 0);
        _automatable.RequiresAction(_cardsOnPage.ConvertAll<Action>(static card => card.Press));
    }

    private ClassCard AddCard(Class cl, int place)
    {
        var card = SetDependant(Scope.CloneMaster<ClassCard>());
        card.AppendTo(_layout.CardHolder);
        card.SetValues(cl);
        card.SetColour(_currentPage * CardsPerPage + place);
        card.OnSelected += Answer;
        return card;
    }

    // The cards share the holder evenly; the places are in widths of the holder.
    private Transient Slide(List<ClassCard> cards, int from, int to) => this.Glide(TurnSeconds, share =>
    {
        var width = _layout.CardHolder.Get<UiRect>()!.Size.X;
        for (var i = 0; i < cards.Count; i++)
            cards[i].SetHorizontalPosition(width * (float.Lerp(from, to, share) + (i + 0.5f) / cards.Count - 0.5f));
    });
}
