using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>An element of the activity bar.</summary>
public abstract class ActivityInfoBarElement(Scope scope) : Physical(scope)
{
    private const float RearrangeSeconds = 0.2f;

    /// <summary>The element's index in the bar, counted from the left.</summary>
    public int Order { get; set; }

    /// <summary>Whether the element is sliding to another position. The bar does not position it during that time. Always false at present.</summary>
    public bool IsRearranging { get; private set; }

    /// <summary>The activity that the element represents, if any.</summary>
    public ClassroomActivity? Activity { get; protected set; }

    /// <summary>Not used at present.</summary>
    public bool IsVisible { get; set; }

    /// <summary>Whether the element is completely visible between the arrows of the bar.</summary>
    public bool IsFullyInDisplay { get; set; }

    public abstract UiRect RectTransform { get; }

    public Vector2 Size => RectTransform.SizeDelta;

    public Vector2 AnchoredPosition
    {
        get => RectTransform.AnchoredPosition;
        set => RectTransform.AnchoredPosition = value;
    }

    /// <summary>Slides the element to a position. Not used at present, because cards are only removed from the end of the bar.</summary>
    /// <returns>A transient that ends when the element has arrived.</returns>
    public Transient RearrangeItem(float x, float y)
    {
        IsRearranging = true;
        IsVisible = true;
        IsFullyInDisplay = true;
        var from = AnchoredPosition;
        var to = new Vector2(x, y);
        var slide = AnimateFor(RearrangeSeconds, progress => AnchoredPosition = Vector2.Lerp(from, to, progress));
        slide.Deleted += _ => IsRearranging = false;
        return slide;
    }
}
