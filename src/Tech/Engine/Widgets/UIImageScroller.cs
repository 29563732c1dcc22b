using System.Numerics;
using GameEngine;

namespace EngineWidgets;

/// <summary>Scrolls the texture of the image on its object.</summary>
public sealed class UIImageScroller : ScriptComponent
{
    private float _xScrollSpeed = -0.1f;
    private float _yScrollSpeed;
    private Material? _material;

    /// <summary>The horizontal speed, in texture widths per second.</summary>
    public float XScrollSpeed
    {
        get => _xScrollSpeed;
        set => _xScrollSpeed = value;
    }

    /// <summary>The vertical speed, in texture heights per second.</summary>
    public float YScrollSpeed
    {
        get => _yScrollSpeed;
        set => _yScrollSpeed = value;
    }

    protected override void Begin()
    {
        if (Get<UiImage>() is not { } image)
            return;
        // Use a copy, or every image with this material would scroll.
        _material = image.Material == null ? new Material(Shader.Find("DefaultUI")!) : new Material(image.Material);
        image.Material = _material;
    }

    protected override void EachFrame()
    {
        if (_material != null)
            _material.MainTextureOffset += new Vector2(_xScrollSpeed, _yScrollSpeed) * Clock.Delta;
    }

    protected override void Removed() => _material?.Destroy();
}
