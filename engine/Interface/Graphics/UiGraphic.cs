using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Base of all interface elements that draw something.</summary>
public abstract class UiGraphic : UiPart
{
    public Color Color
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    } = Color.White;

    /// <summary>Draws instead of the standard one; used as given, never copied. An element without a picture shows its texture.</summary>
    public Material? Material
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>Whether the pointer can hit the element; one that it can't hit lets it through to what lies behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>What multiplies the element's colours.</summary>
    public UiTint Tint { get; private set; } = null!;

    /// <summary>The element's triangles, made anew only after a change.</summary>
    internal UiShape Shape { get; } = new();

    /// <summary>The material that the element is drawn with; null is the standard one.</summary>
    internal virtual Material? DrawnMaterial => Material;

    /// <summary>Whether the element covers its rectangle evenly, so that as a mask it cuts by its edges.</summary>
    internal virtual bool IsPlainBlock => false;

    /// <summary>How far its triangles can reach beyond the rectangle; null if only they themselves can tell.</summary>
    internal virtual float? Reach => null;

    /// <summary>Lets the tint go to a colour in so many seconds.</summary>
    public void FadeColor(Color to, float seconds, bool unscaled = false) => UiFades.Start(Tint, to, seconds, unscaled);

    /// <summary>Lets the tint's alpha go to a value in so many seconds, while its colour stays.</summary>
    public void FadeAlpha(float to, float seconds, bool unscaled = false) =>
        UiFades.Start(Tint, Tint.Color.WithAlpha(to), seconds, unscaled);

    /// <summary>Has the triangles made anew before the next picture.</summary>
    public void Redraw() => Shape.IsStale = true;

    /// <summary>Adds the triangles of the element in its own space, in drawing order.</summary>
    protected abstract void Fill(List<UiVertex> triangles);

    internal void CallFill(List<UiVertex> triangles) => Fill(triangles);

    /// <summary>Whether the element itself covers a point of its own space.</summary>
    internal virtual bool Covers(Vector2 point) => UiRect.Rect.Contains(point);

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        Tint = owner.Get<UiTint>() ?? owner.Add<UiTint>();
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        UiRect.Graphic = this;
        Redraw();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        if (UiRect.Graphic == this)
            UiRect.Graphic = null;
    }
}
