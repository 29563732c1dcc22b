/*
 * Forwards taps on the prefab's button to OnClickAction and exposes the region's rectangle for
 * placement, both through a layout that is bound only when PostInstantiate runs.
 */
using System;
using Client.Layouts.Activities.Storybook2.Physicals.Storybook2InvisibleButton;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Storybook2;

/// <summary>An invisible region over the picture of a spread, which can be tapped.</summary>
public sealed class Storybook2InvisibleButton(Scope scope) : Physical(scope)
{
    private Storybook2InvisibleButtonLayout _layout = null!;

    public event Action? OnClickAction;

    public override object PrefabKey => Assets.Activities.Storybook2.Physicals.Storybook2InvisibleButton;

    public override bool CanvasObject => true;

    public UiRect Rect => _layout.RectTransform;

    /// <summary>Not used at present.</summary>
    public void SetRectTransformWidthHeight(float width, float height) => Storybook2Overlay.SetSize(Rect, width, height);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new Storybook2InvisibleButtonLayout(SceneObject);
        // The event is read at each tap, so handlers can be added before or after instantiation,
        // and a tap with none does nothing.
        _layout.Button.Clicked += () => OnClickAction?.Invoke();
    }
}
