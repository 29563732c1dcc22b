using System.Numerics;
using GameEngine;

namespace Tech.Engine;

// Positioning of UI rectangles. Only FillToParent and AnchorsToCorners are used at present.
public static partial class Extensions
{
    /// <summary>Makes an element cover its parent exactly.</summary>
    public static void FillToParent(this UiRect r) => Stretch(r, Vector2.Zero);

    /// <summary>Makes an element cover its parent and extend one unit beyond its right and top edges.</summary>
    public static void FitToParent(this UiRect r) => Stretch(r, Vector2.One);

    public static void CopyFrom(this UiRect r, UiRect target)
    {
        r.AnchorMax = target.AnchorMax;
        r.AnchorMin = target.AnchorMin;
        r.Pivot = target.Pivot;
        r.OffsetMin = target.OffsetMin;
        r.OffsetMax = target.OffsetMax;
        r.SizeDelta = target.SizeDelta;
        r.Transform.Rotation = target.Transform.Rotation;
    }

    /// <summary>Copies another element's position, size and scale, regardless of their parents.</summary>
    public static void CopyPositionSizeAndScale(this UiRect r, UiRect other)
    {
        r.Transform.CopyGlobalScale(other.Transform);
        r.CopySize(other);
        r.Transform.CopyPosition(other.Transform);
    }

    public static void CopyGlobalScale(this Transform t, Transform other) => t.SetGlobalScale(other.Scale);

    public static void SetGlobalScale(this Transform t, Vector3 scale)
    {
        t.LocalScale = Vector3.One;
        t.LocalScale = scale / t.Scale;
    }

    public static void CopySize(this UiRect r, UiRect other)
    {
        r.AnchorMin = new Vector2(0.5f);
        r.AnchorMax = new Vector2(0.5f);
        r.SizeDelta = other.Rect.Size;
    }

    public static void CopyPosition(this Transform t, Transform other) => t.Position = other.Position;

    /// <summary>Moves both anchors to the middle of an element, which stays where it is.</summary>
    public static void CenterAnchor(this UiRect r)
    {
        var size = r.Rect.Size;
        var parent = ParentSize(r);
        var middle = r.AnchorMin + (r.OffsetMin + size / 2) / parent;
        r.AnchorMin = middle;
        r.AnchorMax = middle;
        r.SizeDelta = size;
        r.AnchoredPosition = size * (r.Pivot - new Vector2(0.5f));
    }

    /// <summary>Moves the anchors to the corners of an element, so that it grows with its parent.</summary>
    public static void AnchorsToCorners(this UiRect r)
    {
        var parent = ParentSize(r);
        var min = r.AnchorMin + r.OffsetMin / parent;
        var max = r.AnchorMax + r.OffsetMax / parent;
        r.AnchorMin = min;
        r.AnchorMax = max;
        r.OffsetMin = Vector2.Zero;
        r.OffsetMax = Vector2.Zero;
    }

    public static RectTransformCache CreateCache(this UiRect r) => new(r);

    private static Vector2 ParentSize(UiRect r) => r.Transform.Parent?.Get<UiRect>()?.Rect.Size ?? Vector2.One;

    private static void Stretch(UiRect r, Vector2 offsetMax)
    {
        r.AnchorMin = Vector2.Zero;
        r.AnchorMax = Vector2.One;
        r.OffsetMin = Vector2.Zero;
        r.OffsetMax = offsetMax;
    }

    /// <summary>A saved copy of an element's placement, for restoring later. Not used at present.</summary>
    public sealed class RectTransformCache(UiRect r)
    {
        public Vector2 AnchorMin { get; } = r.AnchorMin;

        public Vector2 AnchorMax { get; } = r.AnchorMax;

        public Vector2 OffsetMin { get; } = r.OffsetMin;

        public Vector2 OffsetMax { get; } = r.OffsetMax;

        public Vector2 Pivot { get; } = r.Pivot;

        public Transform? Parent { get; } = r.Transform.Parent;

        public Vector2 AnchoredPosition { get; } = r.AnchoredPosition;

        public Rect Rect { get; } = r.Rect;

        public int Layer { get; } = r.SceneObject.Layer;

        public Vector3 LocalScale { get; } = r.Transform.LocalScale;

        public void Apply(UiRect r)
        {
            r.Transform.SetParent(Parent);
            r.Transform.LocalScale = LocalScale;
            r.Pivot = Pivot;
            r.AnchorMin = AnchorMin;
            r.AnchorMax = AnchorMax;
            r.OffsetMin = OffsetMin;
            r.OffsetMax = OffsetMax;
            r.SceneObject.Layer = Layer;
        }
    }
}
