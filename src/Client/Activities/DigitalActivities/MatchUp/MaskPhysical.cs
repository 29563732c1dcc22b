using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.DigitalActivities.SliceMatchUp.Physicals.HalfSquareMask;
using GameEngine;
using Tech.Engine;
using Halves = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Sprites;
using Templates = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A mask that shows only half of a picture.</summary>
public sealed class MaskPhysical(bool vertical, Scope scope) : Physical2D(scope)
{
    private Sprite _maskSprite = null!;
    private HalfSquareMaskLayout _layout = null!;

    public UiRect RectTransform => _layout.RectTransform;

    public override object PrefabKey => Templates.HalfSquareMask;

    public static Halves GetMaskKey(bool isVertical) => isVertical ? Halves.HalfSquareVertical : Halves.HalfSquareHorizontal;

    /// <summary>Limits the mask to sprites with these sorting orders, because the sprites of the other half can overlap it.</summary>
    public void SetLayerRange(int min, int max)
    {
        _layout.SpriteMask.HasRange = true;
        _layout.SpriteMask.FrontOrder = max + 1;
        _layout.SpriteMask.BackOrder = min - 1;
    }

    /// <summary>Stretches the mask's sprite to a size.</summary>
    public void Resize(Vector2 size)
    {
        RectTransform.SizeDelta = _maskSprite.Size;
        LocalScale = new Vector3(size / _maskSprite.Size, 1);
    }

    protected override IEnumerator LoadInternal()
    {
        var sprite = LoadAsync<Sprite>(GetMaskKey(vertical));
        yield return sprite;
        _maskSprite = sprite.Value;
        yield return base.LoadInternal();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new HalfSquareMaskLayout(SceneObject);
        _layout.SpriteMask.Sprite = _maskSprite;
    }
}
