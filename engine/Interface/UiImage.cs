using System.Collections.Generic;

namespace GameEngine;

/// <summary>Shows a sprite in its rectangle; without one a plain block of its colour.</summary>
public class UiImage : UiGraphic, IUiMeasured
{
    private Sprite? _sprite;
    private Sprite? _overrideSprite;
    private UiImageKind _kind;
    private float _fillAmount = 1;
    private UiFillMethod _fillMethod;
    private UiSide _fillOrigin;
    private bool _fillClockwise = true;
    private bool _fillCentre = true;
    private bool _preserveAspect;
    private float _pixelsPerUnitMultiplier = 1;
    private bool _hideWhileEmpty;

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            PictureChanged();
        }
    }

    /// <summary>Shown instead of the sprite until it is null again.</summary>
    public Sprite? OverrideSprite
    {
        get => _overrideSprite;
        set
        {
            if (_overrideSprite == value)
                return;
            _overrideSprite = value;
            PictureChanged();
        }
    }

    public UiImageKind Kind
    {
        get => _kind;
        set => Change(ref _kind, value);
    }

    /// <summary>The share that a filled image shows, from 0 to 1.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set => Change(ref _fillAmount, float.IsNaN(value) ? 0 : float.Clamp(value, 0, 1));
    }

    public UiFillMethod FillMethod
    {
        get => _fillMethod;
        set => Change(ref _fillMethod, value);
    }

    /// <summary>The side where filling begins.</summary>
    public UiSide FillOrigin
    {
        get => _fillOrigin;
        set => Change(ref _fillOrigin, value);
    }

    /// <summary>The direction of radial filling.</summary>
    public bool FillClockwise
    {
        get => _fillClockwise;
        set => Change(ref _fillClockwise, value);
    }

    /// <summary>Whether a sliced or tiled image draws more than its edges.</summary>
    public bool FillCentre
    {
        get => _fillCentre;
        set => Change(ref _fillCentre, value);
    }

    /// <summary>Whether the picture keeps its proportions within the rectangle, which it then need not fill.</summary>
    public bool PreserveAspect
    {
        get => _preserveAspect;
        set => Change(ref _preserveAspect, value);
    }

    /// <summary>More pixels to a unit make the edges of sliced and tiled images finer.</summary>
    public float PixelsPerUnitMultiplier
    {
        get => _pixelsPerUnitMultiplier;
        set => Change(ref _pixelsPerUnitMultiplier, value > 0.01f ? value : 0.01f);
    }

    /// <summary>Whether nothing is drawn while there is no sprite, for pictures that arrive later.</summary>
    public bool HideWhileEmpty
    {
        get => _hideWhileEmpty;
        set => Change(ref _hideWhileEmpty, value);
    }

    /// <summary>The sprite that is shown now.</summary>
    internal Sprite? ShownSprite => _overrideSprite.Exists() ? _overrideSprite : _sprite.Exists() ? _sprite : null;

    internal override bool IsPlainBlock => ShownSprite == null && _kind != UiImageKind.Filled;

    /// <summary>Pixels of the sprite to a canvas unit.</summary>
    internal float PixelsPerUnit
    {
        get
        {
            var ofSprite = ShownSprite?.PixelsPerUnit ?? 100;
            return ofSprite / (Canvas?.ReferencePixelsPerUnit ?? 100) * _pixelsPerUnitMultiplier;
        }
    }

    /// <summary>Gives the rectangle the size of the sprite.</summary>
    public void TakeSpriteSize()
    {
        if (ShownSprite is { } sprite)
            UiRect.Size = sprite.Area.Size / PixelsPerUnit;
    }

    UiMeasure IUiMeasured.Measure(int axis)
    {
        if (ShownSprite is not { } sprite)
            return new UiMeasure(0, 0, -1);
        var border = axis == 0 ? sprite.Border.X + sprite.Border.Z : sprite.Border.Y + sprite.Border.W;
        var length = _kind is UiImageKind.Sliced or UiImageKind.Tiled ? border : axis == 0 ? sprite.Area.Width : sprite.Area.Height;
        return new UiMeasure(0, length / PixelsPerUnit, -1);
    }

    protected override void Fill(List<UiVertex> triangles)
    {
        if (ShownSprite == null && _hideWhileEmpty)
            return;
        ImageShapes.Add(triangles, this);
    }

    private void PictureChanged()
    {
        Redraw();
        UiRect.WishChanged();
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }
}
