using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.Storybook2.Physicals.StorybookPageOverview;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.Storybook2.Physicals;

namespace Client.Activities.Storybook2;

/// <summary>Shows small pictures of all spreads of a level book, and turns to the one that is tapped.</summary>
public sealed class Storybook2Overview : Physical
{
    private readonly Storybook2Activity _activity;
    private readonly Storybook2SpreadThumb _thumbMaster;
    private readonly PhysicalGeneric _selectionOutline;
    private StorybookPageOverviewLayout _layout = null!;
    private List<Storybook2Data> _spreads = [];

    public Storybook2Overview(Storybook2Activity activity, Scope scope) : base(scope)
    {
        _activity = activity;
        _thumbMaster = new Storybook2SpreadThumb(scope);
        _selectionOutline = new PhysicalGeneric(scope, Templates.StorybookOverviewSelectionOutline);
    }

    public event Action? OverviewOpened;

    public event Action? OverviewClosed;

    public override object PrefabKey => Templates.StorybookPageOverview;

    public override bool CanvasObject => true;

    /// <summary>Sets the spreads to show; to be called before the overview is instantiated.</summary>
    public void Initialize(List<Storybook2Data> spreads) => _spreads = spreads;

    /// <param name="currentSpreadIndex">The spread to mark; below 0 for none.</param>
    public void Enable(int currentSpreadIndex)
    {
        // The grid has no layout to scroll in while it is hidden.
        SetActive(true);
        if (currentSpreadIndex >= 0)
            SetSelected(currentSpreadIndex);
        OverviewOpened?.Invoke();
    }

    public void Disable()
    {
        OverviewClosed?.Invoke();
        SetActive(false);
    }

    public void SetSelected(int spreadIndex)
    {
        _selectionOutline.SetActive(true);
        var thumb = _layout.ContentParent.Transform.Children[spreadIndex];
        _selectionOutline.SceneObject.Get<PlacementFollower>()!.SetSource(0, thumb, weight: 1);
        ScrollToIndex(spreadIndex);
    }

    /// <summary>Scrolls to the row of a spread.</summary>
    public void ScrollToIndex(int index)
    {
        var columns = _layout.ContentParentGridLayout.Count;
        var rows = _spreads.Count / columns;
        var position = rows == 0 ? 1 : 1 - (float)(index / columns) / rows;
        _layout.ScrollRect.NormalizedPosition = new Vector2(0, position);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetActive(false);
        _layout = new StorybookPageOverviewLayout(SceneObject);
        _layout.CloseButton.OnClick += Disable;
        AddSelectionOutline();
        foreach (var (index, spread) in _spreads.Index())
            AddThumb(index, spread);
    }

    // As the first child of the scroll view, the outline lies behind the thumbnails, which are in the viewport.
    private void AddSelectionOutline()
    {
        _selectionOutline.Instantiate();
        _selectionOutline.SetParent(_layout.ScrollViewGrid);
        _selectionOutline.Transform.MoveToFirst();
        _selectionOutline.ResetScale();
        _selectionOutline.SetActive(false);
        SetDependant(_selectionOutline);
    }

    private void AddThumb(int index, Storybook2Data spread)
    {
        var thumb = _thumbMaster.Clone();
        thumb.SetImage(spread.Bg);
        thumb.SetPageNumber($"{index + 1:00}");
        thumb.SetButtonOnClick(() =>
        {
            NewCoroutine(() => _activity.TurnToSpread(index, playerTurnedThePage: true));
            Disable();
        });
        thumb.SetParent(_layout.ContentParent);
    }
}
