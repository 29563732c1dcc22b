using System.Numerics;
using GameEngine;

namespace EngineWidgets;

/// <summary>Scrolls the texture of the image on its object.</summary>
public sealed class UIImageScroller : ScriptComponent
{
    private Material? _material;

    /// <summary>The horizontal speed, in texture widths per second.</summary>
    public float XScrollSpeed { get; set; } = -0.1f;

    /// <summary>The vertical speed, in texture heights per second. Not used at present.</summary>
    public float YScrollSpeed { get; set; }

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
            _material.MainTextureOffset += new Vector2(XScrollSpeed, YScrollSpeed) * Clock.Delta;
    }

    protected override void Removed() => _material?.Destroy();
}
