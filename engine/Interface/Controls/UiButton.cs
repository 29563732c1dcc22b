using System;

namespace GameEngine;

/// <summary>Calls its handlers when the left button clicks it.</summary>
public sealed class UiButton : UiControl, IPointerUp, IPointerClick
{
    private Sprite? _covered;
    private bool _isDown;

    public event Action? Clicked;

    /// <summary>The sprite that the button's image shows while it is pressed.</summary>
    public Sprite? PressedSprite { get; set; }

    public void ClearClicked() => Clicked = null;

    /// <summary>Calls the handlers, also when the button is not interactable.</summary>
    public void RunHandlers() => UiCalls.Raise(Clicked, this);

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

    private void ShowPressed(bool down)
    {
        if (_isDown == down || PressedSprite == null && down || UiRect.Graphic is not UiImage image)
            return;
        _isDown = down;
        if (down)
            _covered = image.OverrideSprite;
        image.OverrideSprite = down ? PressedSprite : _covered;
    }
}
