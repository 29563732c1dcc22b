using Client.Layouts.World.Physicals.Actors.Bulldog;
using Client.Stories;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The bulldog Brom, who is a cook.</summary>
public sealed class Bulldog(Scope scope) : AnimalActor(scope, ActorNames.Bulldog)
{
    public BulldogLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Bulldog;

    public override string RealName => "Brom";

    public override Transform PropBone => Layout.SkinPropJnt1Transform;

    /// <summary>From further away, the camera looks less steeply down, and the player covers less of the cook.</summary>
    public override float DialogueCameraPadding => 1.8f;

    public override bool CanInteract() => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new BulldogLayout(SceneObject);
    }
}
