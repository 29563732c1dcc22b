using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>Something that has a place in the activity bar.</summary>
public abstract class ActivityInfoBarElement(Scope scope) : Physical(scope)
{
    private const float RearrangeDuration = 0.2f;

    /// <summary>Its place, counted from the left.</summary>
    public int Order { get; set; }

    /// <summary>Whether it slides to another place. The bar leaves it alone meanwhile.</summary>
    public bool IsRearranging { get; private set; }

    /// <summary>Null for an element that stands for no activity.</summary>
    public ClassroomActivity? Activity { get; protected set; }

    public bool IsVisible { get; set; }

    /// <summary>Whether no arrow and no edge hides a part of it.</summary>
    public bool IsFullyInDisplay { get; set; }

    public abstract UiRect RectTransform { get; }

    public Vector2 Size => RectTransform.SizeDelta;

    public Vector2 AnchoredPosition
    {
        get => RectTransform.AnchoredPosition;
        set => RectTransform.AnchoredPosition = value;
    }

    /// <summary>Slides the element to a position.</summary>
    /// <returns>The slide.</returns>
    public Transient RearrangeItem(float x, float y)
    {
        IsRearranging = IsVisible = IsFullyInDisplay = true;
        var from = AnchoredPosition;
        var to = new Vector2(x, y);
        var slide = AnimateFor(RearrangeDuration, share => AnchoredPosition = Vector2.Lerp(from, to, share));
        slide.Deleted += _ => IsRearranging = false;
        return slide;
    }
}
