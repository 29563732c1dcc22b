using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The base class of UI elements that draw something.</summary>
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

    /// <summary>Replaces the standard UI material, without being copied. Its texture is used where the element has none of its own.</summary>
    public Material? Material
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>Whether the pointer can hit the element. Otherwise it reaches the elements behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The tint by which the element's colours are multiplied.</summary>
    public UiTint Tint { get; private set; } = null!;

    /// <summary>The element's cached triangles.</summary>
    internal UiShape Shape { get; } = new();

    /// <summary>The material with which the element is drawn; null for the standard one.</summary>
    internal virtual Material? DrawnMaterial => Material;

    /// <summary>Whether the element fills its whole rectangle, so that as a mask it can clip by rectangle instead of by stencil.</summary>
    internal virtual bool FillsRectangle => false;

    /// <summary>The maximum distance by which the triangles extend beyond the rectangle; null if it is unknown until they are built.</summary>
    internal virtual float? MaxOverhang => null;

    /// <summary>Fades the tint to a colour.</summary>
    /// <param name="unscaled">Whether the fade runs in real time, even while the game's time is slowed or stopped.</param>
    public void FadeColor(Color to, float seconds, bool unscaled = false) => UiFades.Start(Tint, to, seconds, unscaled);

    /// <summary>Fades the tint's alpha, keeping its colour.</summary>
    /// <param name="unscaled">Whether the fade runs in real time, even while the game's time is slowed or stopped.</param>
    public void FadeAlpha(float to, float seconds, bool unscaled = false) =>
        UiFades.Start(Tint, Tint.Color.WithAlpha(to), seconds, unscaled);

    /// <summary>Marks the triangles to be rebuilt when the element is drawn next.</summary>
    public void Redraw() => Shape.IsStale = true;

    /// <summary>Adds the element's triangles in local space and drawing order.</summary>
    protected internal abstract void Fill(List<UiVertex> triangles);

    /// <summary>Whether the element covers a point in its local space.</summary>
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
