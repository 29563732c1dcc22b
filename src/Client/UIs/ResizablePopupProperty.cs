using System;
using System.Numerics;
using GameEngine;

namespace Client.UIs;

/// <summary>Fits the height of a window to its content, between its original height and a multiple of that.</summary>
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

    /// <param name="heightOnly">Must be true, because the width can't be fitted yet.</param>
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
