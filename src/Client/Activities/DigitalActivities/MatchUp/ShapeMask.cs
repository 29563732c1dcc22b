using System.Linq;
using Client.Layouts.Activities.DigitalActivities.ShapeMatchUp.Physicals.SpriteMask;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A mask in the form of a shape, with a white picture of the shape to smooth its edge.</summary>
/// <remarks>The mask cuts whole pixels, so its own edge is stepped.</remarks>
public sealed class ShapeMask(Scope scope) : Physical2D(scope)
{
    private SpriteMaskLayout _layout = null!;
    private SpriteRenderer _rim = null!;

    public Sprite? Sprite
    {
        get => _layout.Mask.Sprite;
        set => _layout.Mask.Sprite = _rim.Sprite = value;
    }

    public override object PrefabKey => Templates.SpriteMask;

    /// <summary>Limits the mask to sprites whose sorting orders lie between two others, and draws the white picture in front of those sprites.</summary>
    public void SetMaskRange(int min, int max)
    {
        _layout.Mask.HasRange = true;
        _layout.Mask.BackOrder = min;
        _layout.Mask.FrontOrder = max;
        _rim.SceneObject.ForceSetSortingLayer(max);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpriteMaskLayout(SceneObject);
        _rim = SceneObject.GetBelow<SpriteRenderer>().Single();
    }
}
