using System;
using System.Numerics;
using GameEngine;

namespace Client.UIs;

/// <summary>Lets a window grow with what it holds, up to so many times the height that it was built with.</summary>
public sealed class ResizablePopupProperty
{
    private readonly float _whiteSpace;

    public ResizablePopupProperty(float maxSizeMultiplier, UiRect reference, UiRect window)
    {
        ReferenceRect = reference;
        WindowRect = window;
        MinSize = window.Size.Y;
        MaxSize = MinSize * maxSizeMultiplier;
        _whiteSpace = MinSize - reference.Size.Y;
    }

    public UiRect ReferenceRect { get; }

    public UiRect WindowRect { get; }

    public float MinSize { get; }

    public float MaxSize { get; }

    public void Update(bool heightOnly)
    {
        UiLayout.RebuildNow(WindowRect);
        WindowRect.Size = WindowRect.Size with { Y = Math.Clamp(ReferenceRect.Size.Y + _whiteSpace, MinSize, MaxSize) };
        WindowRect.AnchoredPosition = Vector2.Zero;
        UiLayout.RebuildNow(WindowRect);
        if (!heightOnly)
            throw new NotImplementedException("[ResizablePopupProperty] Width resizing has not been implemented");
    }
}
