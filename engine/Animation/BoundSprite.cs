using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Binds an animated value to an object's sprite.</summary>
internal sealed class BoundSprite(Component owner, Func<Sprite?> read, Action<Sprite?> write) : BoundValue
{
    private readonly Dictionary<int, Sprite?> _loaded = [];
    private Sprite? _found;
    private Sprite? _shown;
    private int _number;

    public override bool Exists => owner.Exists();

    protected override Vector4 Value
    {
        get => new(read() == _shown ? _number : 0, 0, 0, 0);
        set
        {
            if (_number == 0 || read() != _shown)
                _found = read();
            _number = (int)value.X;
            _shown = _number == 0 ? _found : Load(_number);
            write(_shown);
        }
    }

    public static BoundSprite? Of(SceneObject thing) =>
        thing.Get<SpriteRenderer>() is { } renderer ? new BoundSprite(renderer, () => renderer.Sprite, sprite => renderer.Sprite = sprite)
        : thing.Get<UiImage>() is { } image ? new BoundSprite(image, () => image.Sprite, sprite => image.Sprite = sprite)
        : null;

    private Sprite? Load(int number)
    {
        if (!_loaded.TryGetValue(number, out var sprite))
            _loaded[number] = sprite = ContentPack.LoadOrPlaceholder<Sprite>(SpriteIds.PathOf(number));
        return sprite;
    }
}
