using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Shows a sprite in its rectangle, or fills the rectangle with its colour if it has none.</summary>
public class UiImage : UiGraphic, IUiMeasured
{
    public Sprite? Sprite { get; set => ChangeDesiredSize(ref field, value); }

    /// <summary>If not null, the sprite that is shown instead of <see cref="Sprite"/>.</summary>
    public Sprite? OverrideSprite { get; set => ChangeDesiredSize(ref field, value); }

    public UiImageKind Kind { get; set => ChangeDesiredSize(ref field, value); }

    /// <summary>The fraction of a filled image that is shown, from 0 to 1.</summary>
    public float FillAmount { get; set => Change(ref field, float.IsNaN(value) ? 0 : float.Clamp(value, 0, 1)); } = 1;

    public UiFillMethod FillMethod { get; set => Change(ref field, value); }

    /// <summary>The side from which a filled image grows.</summary>
    public UiSide FillOrigin { get; set => Change(ref field, value); }

    /// <summary>Whether a radially filled image grows clockwise.</summary>
    public bool FillClockwise { get; set => Change(ref field, value); } = true;

    /// <summary>Whether a sliced or tiled image draws its centre, and not only its borders.</summary>
    public bool FillCentre { get; set => Change(ref field, value); } = true;

    /// <summary>Whether the sprite keeps its aspect ratio, so that it may not fill the whole rectangle.</summary>
    public bool PreserveAspect { get; set => Change(ref field, value); }

    /// <summary>Scales the sprite's pixels per unit. Higher values make the borders and tiles smaller.</summary>
    public float PixelsPerUnitMultiplier { get; set => ChangeDesiredSize(ref field, value > 0.01f ? value : 0.01f); } = 1;

    /// <summary>Whether nothing is drawn while there is no sprite, which suits sprites that are loaded later.</summary>
    public bool HideWhileEmpty { get; set => Change(ref field, value); }

    /// <summary>The sprite that is shown now.</summary>
    internal Sprite? ShownSprite
    {
        get
        {
            if (OverrideSprite.Exists())
                return OverrideSprite;
            return Sprite.Exists() ? Sprite : null;
        }
    }

    internal override bool FillsRectangle => ShownSprite == null && !HideWhileEmpty && Kind != UiImageKind.Filled;

    /// <summary>The sprite's pixels per canvas unit.</summary>
    internal float PixelsPerUnit
    {
        get
        {
            var spritePixels = ShownSprite?.PixelsPerUnit ?? Sprite.DefaultPixelsPerUnit;
            return spritePixels / (Canvas?.ReferencePixelsPerUnit ?? Sprite.DefaultPixelsPerUnit) * PixelsPerUnitMultiplier;
        }
    }

    /// <summary>Whether tiles without transparent pixels fill the whole image.</summary>
    internal bool HasOpaqueTiles =>
        Kind == UiImageKind.Tiled && FillCentre && Color.A >= 1 && ShownSprite is { Texture.IsOpaque: true } sprite && sprite.Border == Vector4.Zero;

    UiMeasure IUiMeasured.Measure(int axis)
    {
        if (ShownSprite is not { } sprite)
            return new UiMeasure(0, 0, -1);
        var borders = axis == 0 ? sprite.Border.X + sprite.Border.Z : sprite.Border.Y + sprite.Border.W;
        var pixels = Kind is UiImageKind.Sliced or UiImageKind.Tiled ? borders : sprite.Area.Size[axis];
        return new UiMeasure(0, pixels / PixelsPerUnit, -1);
    }

    /// <summary>Finds the two rectangles that cross in the middle of a sliced image and contain no transparent pixel.</summary>
    internal bool TryGetOpaqueCross(out Rect wide, out Rect tall)
    {
        wide = default;
        tall = default;
        if (Kind != UiImageKind.Sliced || !FillCentre || Color.A < 1 || ShownSprite is not { TransparentRim: { } rim } sprite)
            return false;
        var area = UiRect.Rect;
        var border = sprite.Border / PixelsPerUnit;
        rim /= PixelsPerUnit;
        if (border.X + border.Z >= area.Width || border.Y + border.W >= area.Height)
            return false;
        wide = Rect.FromCorners(new Vector2(area.X + rim.X, area.Y + border.Y), new Vector2(area.Right - rim.Z, area.Top - border.W));
        tall = Rect.FromCorners(new Vector2(area.X + border.X, area.Y + rim.Y), new Vector2(area.Right - border.Z, area.Top - rim.W));
        return true;
    }

    protected internal override void Fill(List<UiVertex> triangles)
    {
        if (ShownSprite == null && HideWhileEmpty)
            return;
        ImageShapes.Add(triangles, this);
    }

    private void ChangeDesiredSize<T>(ref T field, T value)
    {
        if (Change(ref field, value))
            UiRect.RequestLayout();
    }

    /// <returns>Whether the value is another one.</returns>
    private bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Redraw();
        return true;
    }
}
