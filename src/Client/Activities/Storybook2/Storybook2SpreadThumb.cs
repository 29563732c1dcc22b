/*
 * Shows a spread's picture and number on a button. Storybook2Overview clones one master for each
 * spread, then sets the picture, number and tap action on the clone, all of which need the layout
 * that PostInstantiate binds.
 */
using System;
using Client.Layouts.Activities.Storybook2.Physicals.SpreadThumb;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Storybook2;

/// <summary>The small picture of one spread in the page overview.</summary>
public sealed class Storybook2SpreadThumb(Scope scope) : Physical(scope)
{
    private SpreadThumbLayout _layout = null!;

    public override object PrefabKey => Assets.Activities.Storybook2.Physicals.SpreadThumb;

    public override bool CanvasObject => true;

    /// <summary>Not used at present.</summary>
    public bool IsInteractible
    {
        get => _layout.SpreadThumbButton.Interactable;
        set => _layout.SpreadThumbButton.Interactable = value;
    }

    public void SetImage(Sprite? sprite) => _layout.SpreadPreviewImage.Sprite = sprite;

    public void SetPageNumber(string text) => _layout.PageNumberText.Text = text;

    /// <summary>
    /// Adds to the actions already there, so a second call on the same thumbnail makes one tap run
    /// both.
    /// </summary>
    public void SetButtonOnClick(Action action) => _layout.SpreadThumbButton.Clicked += action;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpreadThumbLayout(SceneObject);
    }
}
