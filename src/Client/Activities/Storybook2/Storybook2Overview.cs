using System;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.Storybook2.Physicals.SpreadThumb;
using Client.Layouts.Activities.Storybook2.Physicals.StorybookPageOverview;
using Client.Physicals;
using Tech.Engine;
using Templates = Client.Assets.Activities.Storybook2.Physicals;

namespace Client.Activities.Storybook2;

/// <summary>Small pictures of all spreads, to go to any of them.</summary>
public sealed class Storybook2Overview(Storybook2Activity activity) : Physical(activity)
{
    private readonly PhysicalGeneric _thumb = new(activity, Templates.SpreadThumb);
    private readonly PhysicalGeneric _outline = new(activity, Templates.StorybookOverviewSelectionOutline);
    private StorybookPageOverviewLayout _layout = null!;

    public event Action? OverviewOpened;

    public event Action? OverviewClosed;

    public override object PrefabKey => Templates.StorybookPageOverview;

    public override bool CanvasObject => true;

    public void Enable(int currentSpreadIndex)
    {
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

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookPageOverviewLayout(SceneObject);
        _layout.CloseButton.OnClick += Disable;
        _outline.Instantiate();
        _outline.SetActive(false);
        foreach (var (index, spread) in activity.Spreads.Index())
            AddThumb(index, spread);
        SetActive(false);
    }

    private void AddThumb(int index, Storybook2Data spread)
    {
        var thumb = _thumb.CloneInstantiate();
        thumb.SetParent(_layout.ContentParent, worldPositionStays: false);
        var layout = new SpreadThumbLayout(thumb.SceneObject);
        layout.SpreadPreviewImage.Sprite = spread.Bg;
        layout.PageNumberText.Text = $"{index + 1:00}";
        layout.SpreadThumbButton.Clicked += () =>
        {
            activity.TurnToSpread(index, playerTurnedThePage: true);
            Disable();
        };
    }

    private void SetSelected(int index)
    {
        _outline.SetActive(true);
        _outline.SetParent(_layout.ContentParent.Transform.Children[index].SceneObject, worldPositionStays: false);
        _outline.Transform.MoveToFirst();
        var columns = _layout.ContentParentGridLayout.Count;
        var rows = activity.Spreads.Count / columns;
        _layout.ScrollRect.NormalizedPosition = new Vector2(0, rows == 0 ? 1 : 1 - (float)(index / columns) / rows);
    }
}
