using System.Numerics;
using Client.Layouts.Activities.ShadowMatchUp.VocabElement;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.Common.Physicals;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>A plain sprite with a rectangle, such as the background of a card or a tile.</summary>
public sealed class RectTransformSprite(Scope scope) : Physical2D(scope)
{
    public VocabElementLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Templates.SpriteRectTransform;

    public Sprite? Sprite
    {
        get => Layout.SpriteRenderer.Sprite;
        set => Layout.SpriteRenderer.Sprite = value;
    }

    /// <summary>Creates a copy of this master behind everything else, centred on its parent and stretched to a size.</summary>
    public RectTransformSprite CreateBox(Sprite sprite, Transform parent, Vector2 size)
    {
        var box = this.Clone();
        box.SetParentAndReset(parent);
        box.Sprite = sprite;
        box.Layout.SpriteRenderer.Mode = SpriteMode.Sliced;
        box.Layout.SpriteRenderer.Size = box.Layout.VocabElementRectTransform.SizeDelta = size;
        box.SendToBack();
        return box;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new VocabElementLayout(SceneObject);
    }
}
