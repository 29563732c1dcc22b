/*
 * Shows a changeable picture on a canvas button and passes its clicks on as OnClick; which picture
 * fits the current state is left to the owner.
 */
using System;
using Client.Layouts.Activities.MemoryMatch.UI.PreviewButton;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.MemoryMatch_.UI;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>The teacher's button that shows and hides all cards.</summary>
public sealed class PreviewButton(Scope scope) : Physical(scope)
{
    private PreviewButtonLayout _layout = null!;

    public event Action? OnClick;

    public override object PrefabKey => Templates.PreviewButton;

    public override bool CanvasObject => true;

    /// <summary>
    /// Needs the layout, so it can be called only after PostInstantiate has run.
    /// </summary>
    public void SetSprite(Sprite sprite) => _layout.Image.Sprite = sprite;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PreviewButtonLayout(SceneObject);
        _layout.Button.Clicked += () => OnClick?.Invoke();
    }
}
