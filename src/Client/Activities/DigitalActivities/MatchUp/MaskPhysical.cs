using System.Collections;
using System.Numerics;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.DigitalActivities.SliceMatchUp.Physicals.HalfSquareMask;
using GameEngine;
using Tech.Engine;
using Halves = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Sprites;
using Templates = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>Lets only one half of a tile's picture be seen.</summary>
public sealed class MaskPhysical(bool vertical, Scope scope) : Physical2D(scope)
{
    private Sprite _maskSprite = null!;

    public override object PrefabKey => Templates.HalfSquareMask;

    /// <param name="side">-1 for the left or lower half, 1 for the other.</param>
    public void ShowHalfOf(VocabPhysical tile, int side)
    {
        var size = tile.RectTransform.Size;
        var across = vertical ? Vector2.UnitX : Vector2.UnitY;
        SetParentAndReset(tile.Transform);
        SetLocalPosition(across * size * side / 4);
        LocalScale = new Vector3(size * (Vector2.One - across / 2) / _maskSprite.Size, 1);

        // The range keeps it from acting on the partner, which will lie in the same place.
        var picture = tile.Layout.SpriteRenderer;
        var mask = new HalfSquareMaskLayout(SceneObject).SpriteMask;
        mask.Sprite = _maskSprite;
        mask.HasRange = true;
        mask.BackOrder = picture.SortingOrder - 1;
        mask.FrontOrder = picture.SortingOrder + 1;
        picture.MaskUse = MaskUse.VisibleInside;
    }

    protected override IEnumerator LoadInternal()
    {
        var sprite = LoadAsync<Sprite>(vertical ? Halves.HalfSquareVertical : Halves.HalfSquareHorizontal);
        yield return sprite;
        _maskSprite = sprite.Value;
    }
}
