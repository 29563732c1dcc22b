using System.Numerics;
using GameEngine;

namespace Client.Scripts;

/// <summary>Resizes a sliced sprite and its collider to match a rectangle, one frame late. Not used at present.</summary>
public sealed class SizeSpriteByRectTransform : ScriptComponent
{
    // These fields are set by templates.
    private UiRect _childRectTransform = null!;
    private UiRect _parentRectTransform = null!;
    private SpriteRenderer _renderer = null!;
    private BoxCollider2D? _collider = null;
    private float _scale = 1;

    protected override void EachFrame()
    {
        if (_renderer.Sprite is not { } sprite)
            return;
        var rect = _childRectTransform;
        rect.Pivot = sprite.Pivot;
        var size = rect.SizeDelta * _scale;
        rect.Transform.LocalPosition = new Vector3(size * (rect.Pivot - new Vector2(0.5f)), rect.Transform.LocalPosition.Z);
        if (_renderer.Mode is not (SpriteMode.Sliced or SpriteMode.Tiled))
            _renderer.Mode = SpriteMode.Sliced;
        _renderer.Size = size;
        if (_collider.Exists())
            _collider.Size = size;
        rect.SizeDelta = _parentRectTransform.SizeDelta;
    }
}
