using System.Numerics;
using GameEngine;

namespace EngineWidgets;

/// <summary>Lets the texture of the image beside it run on.</summary>
public sealed class UIImageScroller : ScriptComponent
{
    private float _xScrollSpeed = -0.1f;
    private float _yScrollSpeed;
    private Material? _material;

    /// <summary>Widths of the texture a second.</summary>
    public float XScrollSpeed
    {
        get => _xScrollSpeed;
        set => _xScrollSpeed = value;
    }

    /// <summary>Heights of the texture a second.</summary>
    public float YScrollSpeed
    {
        get => _yScrollSpeed;
        set => _yScrollSpeed = value;
    }

    protected override void Begin()
    {
        if (Get<UiImage>() is not { } image)
            return;
        // A copy, or all images of that material would run.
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
