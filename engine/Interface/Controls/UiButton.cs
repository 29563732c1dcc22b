using System;

namespace GameEngine;

/// <summary>A button, which raises <see cref="Clicked"/> on a click with the left mouse button or a tap.</summary>
public sealed class UiButton : UiControl, IPointerUp, IPointerClick
{
    private Sprite? _previousOverride;

    /// <summary>The image that shows the pressed sprite; null if the button does not look pressed.</summary>
    private UiImage? _pressedImage;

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
            ShowPressed();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            ShowReleased();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            RunHandlers();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        ShowReleased();
    }

    private void ShowPressed()
    {
        if (_pressedImage != null || PressedSprite == null || UiRect.Graphic is not UiImage image)
            return;
        _pressedImage = image;
        _previousOverride = image.OverrideSprite;
        image.OverrideSprite = PressedSprite;
    }

    private void ShowReleased()
    {
        // While the object is deactivated, its rectangle has no graphic any more.
        _pressedImage?.OverrideSprite = _previousOverride;
        _pressedImage = null;
    }
}
