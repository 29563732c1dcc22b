using Client.Layouts.Activities.DigitalActivities.ShapeMatchUp.Physicals.SpriteMask;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A mask in the form of a shape.</summary>
public sealed class ShapeMask(Scope scope) : Physical2D(scope)
{
    private SpriteMaskLayout _layout = null!;

    public Sprite? Sprite
    {
        get => _layout.Mask.Sprite;
        set => _layout.Mask.Sprite = value;
    }

    public override object PrefabKey => Templates.SpriteMask;

    /// <summary>Limits the mask to sprites with these sorting orders.</summary>
    public void SetMaskRange(int min, int max)
    {
        _layout.Mask.HasRange = true;
        _layout.Mask.BackOrder = min;
        _layout.Mask.FrontOrder = max;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpriteMaskLayout(SceneObject);
    }
}
