/*
 * Shows sprites by numeric id, where id 0 stands for the object's own sprite. The setter remembers
 * that sprite before an animated one replaces it, and writing 0 puts it back. TryCreate supplies
 * the read and write delegates, so the rest works alike for a renderer and an image.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's sprite.</summary>
internal sealed class BoundSprite(Component owner, Func<Sprite?> read, Action<Sprite?> write) : BoundValue
{
    private readonly Dictionary<int, Sprite> _loaded = [];
    private Sprite? _ownSprite;
    private Sprite? _lastWritten;
    private int _id;

    public override bool Exists => owner.Exists();

    protected override Vector4 Value
    {
        // Reports 0 once other code has replaced the written sprite.
        get => new(read() == _lastWritten ? _id : 0, 0, 0, 0);
        set
        {
            // While an animated sprite is still showing, the own sprite is not captured again, or
            // writing 0 would restore the animated one.
            if (_id == 0 || read() != _lastWritten)
                _ownSprite = read();
            _id = (int)value.X;
            _lastWritten = _id == 0 ? _ownSprite : Load(_id);
            write(_lastWritten);
        }
    }

    /// <summary>Binds to an object's sprite renderer or image. Returns null if it has neither.</summary>
    public static BoundSprite? TryCreate(SceneObject sceneObject)
    {
        if (sceneObject.Get<SpriteRenderer>() is { } renderer)
            return new BoundSprite(renderer, () => renderer.Sprite, sprite => renderer.Sprite = sprite);
        if (sceneObject.Get<UiImage>() is { } image)
            return new BoundSprite(image, () => image.Sprite, sprite => image.Sprite = sprite);
        return null;
    }

    private Sprite Load(int id)
    {
        if (_loaded.TryGetValue(id, out var sprite))
            return sprite;
        sprite = ContentPack.LoadOrPlaceholder<Sprite>(SpriteIds.PathOf(id));
        _loaded.Add(id, sprite);
        return sprite;
    }
}
