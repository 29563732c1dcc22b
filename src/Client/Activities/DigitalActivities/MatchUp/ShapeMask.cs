using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.DigitalActivities.ShapeMatchUp.Physicals.SpriteMask;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>Cuts a hole into a tile's shape, of the same shape.</summary>
public sealed class ShapeMask(Scope scope) : Physical2D(scope)
{
    public override object PrefabKey => Templates.SpriteMask;

    public void CutInto(VocabPhysical tile, float side)
    {
        var picture = tile.Layout.SpriteRenderer;
        SetParentAndReset(tile.Transform);
        SetScale(side / picture.Sprite!.Size.X);
        var mask = new SpriteMaskLayout(SceneObject).Mask;
        mask.Sprite = picture.Sprite;
        mask.HasRange = true;
        mask.BackOrder = picture.SortingOrder - 1;
        mask.FrontOrder = picture.SortingOrder + 1;
        picture.MaskUse = MaskUse.VisibleOutside;
    }
}
