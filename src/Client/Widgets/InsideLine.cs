/*
 * Draws a line by stretching an image along its parent with anchors. On waking it applies the
 * configured colour and side, and each side becomes a set of anchors and offsets that one helper
 * writes to the rectangle. Later changes to the fields show only after another refresh.
 */
using System.Numerics;
using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>A line inside its parent, along one side or through the middle. Not used at present.</summary>
public sealed class InsideLine : UiImage
{
    public AnchorType Anchor;
    public FontColour Style;

    /// <summary>The thickness of the line, in canvas units.</summary>
    public float Height = 10;

    /// <summary>The position of the line in its parent.</summary>
    public enum AnchorType
    {
        Bottom = 0,
        Top = 1,
        Left = 2,
        Right = 3,
        None = 4,
        SplitVertical = 5,
        SplitHorizontal = 6,
    }

    /// <summary>Applies the configured colour and position.</summary>
    public void ForceRefresh()
    {
        Color = TeacherPlatformColours.GetColor(Style);
        ApplyAnchor(Anchor);
    }

    /// <summary>
    /// Doesn't store the given side, so the next refresh returns to the configured one.
    /// </summary>
    public void ApplyAnchor(AnchorType anchor)
    {
        var width = new Vector2(Height, 0);
        var height = new Vector2(0, Height);
        switch (anchor)
        {
            case AnchorType.Bottom:
                Place(Vector2.Zero, Vector2.Zero, Vector2.UnitX, Vector2.Zero, height);
                break;
            case AnchorType.Top:
                // Offsets are measured from the anchors: with a thickness of 10, the line reaches
                // from 10 units below the parent's top edge up to that edge.
                Place(Vector2.UnitY, Vector2.UnitY, Vector2.One, -height, Vector2.Zero);
                break;
            case AnchorType.Left:
                Place(Vector2.Zero, Vector2.Zero, Vector2.UnitY, Vector2.Zero, width);
                break;
            case AnchorType.Right:
                Place(Vector2.UnitX, Vector2.UnitX, Vector2.One, -width, Vector2.Zero);
                break;
            case AnchorType.SplitVertical:
                Place(new Vector2(0.5f), new Vector2(0.5f, 0), new Vector2(0.5f, 1), Vector2.Zero, width);
                break;
            case AnchorType.SplitHorizontal:
                Place(new Vector2(0.5f), new Vector2(0, 0.5f), new Vector2(1, 0.5f), Vector2.Zero, height);
                break;
            default:
                // Keeps the current anchors, pivot and size, and resets only the position.
                Transform.LocalPosition = Vector3.Zero;
                break;
        }
    }

    protected override void Wake() => ForceRefresh();

    private void Place(Vector2 pivot, Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        UiRect.Pivot = pivot;
        UiRect.AnchorMin = anchorMin;
        UiRect.AnchorMax = anchorMax;
        Transform.LocalPosition = Vector3.Zero;
        // The offsets come last because they fix the edges relative to the anchors set above;
        // resetting the position afterwards would move the line.
        UiRect.OffsetMin = offsetMin;
        UiRect.OffsetMax = offsetMax;
    }
}
