using System.Numerics;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>Places speech bubbles and regions over a spread, for the reader and for the authoring tool.</summary>
internal static class Storybook2Overlay
{
    /// <summary>Makes an element cover the area between its anchors, or gives it a size if they lie in one point.</summary>
    /// <param name="size">The size if the anchors lie in one point, as those of a new record do.</param>
    /// <param name="anchorMin">The lower left corner, as a fraction of the spread area.</param>
    /// <param name="anchorMax">The upper right corner, as a fraction of the spread area.</param>
    public static void Place(UiRect element, Vector2 size, Vector2 anchorMin, Vector2 anchorMax)
    {
        element.AnchorMin = anchorMin;
        element.AnchorMax = anchorMax;
        element.OffsetMin = Vector2.Zero;
        element.OffsetMax = Vector2.Zero;
        if (anchorMin == anchorMax)
            SetSize(element, size.X, size.Y);
    }

    /// <summary>Sets an element's size, whatever its anchors and pivot are, and removes its scale.</summary>
    public static void SetSize(UiRect element, float width, float height)
    {
        element.Transform.LocalScale = Vector3.One;
        element.Size = new Vector2(width, height);
    }

    /// <summary>Mirrors the picture of a speech bubble, and moves the text to the anchor inside it.</summary>
    public static void SetBubbleDirection(Transform picture, Transform textAnchor, Transform text, SpeechBubbleDirection direction)
    {
        var isRight = direction is SpeechBubbleDirection.UpperRight or SpeechBubbleDirection.LowerRight;
        var isLower = direction is SpeechBubbleDirection.LowerLeft or SpeechBubbleDirection.LowerRight;
        picture.LocalScale = new Vector3(isRight ? -1 : 1, isLower ? -1 : 1, 1);
        text.Position = textAnchor.Position;
    }
}
