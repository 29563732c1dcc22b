using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Flow;

/// <summary>A marquee for a label that is wider than its window: it waits, scrolls to the end, waits, and jumps back. Not used at present.</summary>
public sealed class ScrollingPreview : UiPart
{
    private const int PauseMilliseconds = 3000;
    private const float UnitsPerSecond = 20;
    private const float EndTolerance = 0.1f;

    private static readonly Vector2 LeftMiddle = new(0, 0.5f);

    // These fields are set by templates.
    private UiRect? _maskingRect = null;

    /// <summary>The width of the empty margin at the label's right end, which stays hidden.</summary>
    private float _rightSidePadding = 4;

    private Coroutine? _scrollCoro;

    private (float Label, float Mask) Widths => (UiRect.SizeDelta.X, _maskingRect!.Size.X);

    protected override void EachFrame()
    {
        if (Transient.IsNullOrDeleted(_scrollCoro) && _maskingRect.Exists() && UiRect.SizeDelta.X > _maskingRect.Size.X)
            _scrollCoro = new Coroutine(Scroll);
    }

    protected override void Removed() => _scrollCoro?.Delete();

    private IEnumerator Scroll()
    {
        GoToStart();
        yield return PauseMilliseconds;
        var widths = Widths;
        var end = new Vector2(widths.Mask - widths.Label + _rightSidePadding, 0);
        while (Widths == widths)
        {
            var position = UiRect.AnchoredPosition;
            var distance = end - position;
            var step = UnitsPerSecond * Clock.Delta;
            UiRect.AnchoredPosition = distance.Length() <= step ? end : position + Vector2.Normalize(distance) * step;
            if (Vector2.Distance(UiRect.AnchoredPosition, end) < EndTolerance)
            {
                yield return PauseMilliseconds;
                UiRect.AnchoredPosition = Vector2.Zero;
                yield return PauseMilliseconds;
            }

            yield return null;
        }

        GoToStart();
    }

    private void GoToStart()
    {
        UiRect.AnchorMin = LeftMiddle;
        UiRect.AnchorMax = LeftMiddle;
        UiRect.Pivot = LeftMiddle;
        UiRect.AnchoredPosition = Vector2.Zero;
    }
}
