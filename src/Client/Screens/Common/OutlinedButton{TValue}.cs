/*
 * Pairs a value with a text or a picture, and passes itself to Clicked so that the handler can
 * read RepresentedValue. SetText and SetSprite fill one of the two elements, store the value and
 * then make only that element visible. A click does not change Selected; the listener has to do
 * that. Content and selection can be set only after PostInstantiate has created the layout.
 */
using System;
using Client.Layouts.Screens.Common.GridSelector.GridSelectorButton;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>A button of a <see cref="GridSelector{TValue}"/>, with a text or a picture.</summary>
public sealed class OutlinedButton<TValue>(Scope scope) : Physical(scope)
{
    private GridSelectorButtonLayout _layout = null!;
    private bool _selected;

    public event Action<OutlinedButton<TValue>>? Clicked;

    /// <summary>The kinds of content that a button can have.</summary>
    public enum ButtonType
    {
        Image,
        Text,
    }

    public override object PrefabKey => Assets.Screens.Common_.GridSelector.GridSelectorButton;

    public TValue RepresentedValue { get; set; } = default!;

    public bool Interactable
    {
        get => _layout.Button.Interactable;
        set => _layout.Button.Interactable = value;
    }

    public bool Selected
    {
        get => _selected;
        set
        {
            _selected = value;
            SetOutlineState(value);
        }
    }

    public void SetText(string text, TValue value)
    {
        _layout.Text.Text = text;
        RepresentedValue = value;
        SetButtonActiveState(ButtonType.Text);
    }

    /// <summary>Not used at present.</summary>
    public void SetSprite(Sprite sprite, TValue value)
    {
        _layout.Image.Sprite = sprite;
        RepresentedValue = value;
        SetButtonActiveState(ButtonType.Image);
    }

    /// <summary>Shows or hides the outline. It is drawn with additive blending, so black makes it invisible.</summary>
    public void SetOutlineState(bool isSelected) => _layout.OutlineImage.Color = isSelected ? Color.White : Color.Black;

    public void SetButtonActiveState(ButtonType type)
    {
        // Sets both elements each time, so a button that changes from text to picture also hides
        // its old text.
        _layout.Image.SceneObject.Active = type == ButtonType.Image;
        _layout.Text.SceneObject.Active = type == ButtonType.Text;
    }

    public void OnClicked() => Clicked?.Invoke(this);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new GridSelectorButtonLayout(SceneObject);
        // Neither element shows until SetText or SetSprite chooses one.
        _layout.Image.SceneObject.Active = false;
        _layout.Text.SceneObject.Active = false;
        _layout.Button.Clicked += OnClicked;
        // Uses the property rather than the field, so that the outline is coloured to match; this
        // needs the layout created above.
        Selected = false;
    }
}
