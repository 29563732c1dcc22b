using System;

namespace GameEngine;

/// <summary>A button, which raises <see cref="Clicked"/> on a click with the left mouse button or a tap.</summary>
public sealed class UiButton : UiControl, IPointerUp, IPointerClick
{
    private Sprite? _previousOverride;
    private bool _showsPressed;

    public event Action? Clicked;

    /// <summary>The sprite that the button's image shows while the button is pressed.</summary>
    public Sprite? PressedSprite { get; set; }

    public void ClearClicked() => Clicked = null;

    /// <summary>Raises <see cref="Clicked"/>, even if the button is not interactable.</summary>
    public void RunHandlers() => SafeEvents.Raise(Clicked, this);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button == 0 && Interactable)
            ShowPressed(true);
    }

    public void OnPointerUp(PointerEvent pointer) => ShowPressed(false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            RunHandlers();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        ShowPressed(false);
    }

    private void ShowPressed(bool pressed)
    {
        if (_showsPressed == pressed || (pressed && PressedSprite == null) || UiRect.Graphic is not UiImage image)
            return;
        _showsPressed = pressed;
        if (pressed)
            _previousOverride = image.OverrideSprite;
        image.OverrideSprite = pressed ? PressedSprite : _previousOverride;
    }
}
