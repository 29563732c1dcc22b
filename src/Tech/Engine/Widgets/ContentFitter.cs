using System.Numerics;
using GameEngine;

/// <summary>Keeps its rectangle as large as another one, plus padding. Not used at present.</summary>
public sealed class ContentFitter : UiPart
{
    // These fields are set by templates.
    private UiRect? _transformToMatch = null;
    private bool _matchHorizontal = true;
    private float _horizontalPadding = 0;
    private bool _matchVertical = true;
    private float _verticalPadding = 0;

    protected override void EachFrame()
    {
        if (!_transformToMatch.Exists())
            return;
        var size = UiRect.SizeDelta;
        var matched = _transformToMatch.SizeDelta + new Vector2(_horizontalPadding, _verticalPadding);
        UiRect.SizeDelta = new Vector2(_matchHorizontal ? matched.X : size.X, _matchVertical ? matched.Y : size.Y);
    }
}
