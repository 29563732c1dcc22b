/*
 * Supplies the bulldog's prefab, name and prop bone to AnimalActor, which handles the name tag.
 */
using Client.Layouts.World.Physicals.Actors.Bulldog;
using Client.Stories;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The bulldog Brom, who is a cook.</summary>
public sealed class Bulldog(Scope scope) : AnimalActor(scope, ActorNames.Bulldog)
{
    /// <summary>
    /// Assigned only in PostInstantiate, from the instantiated object, so PropBone throws if it is
    /// read before then.
    /// </summary>
    public BulldogLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Bulldog;

    public override string RealName => "Brom";

    public override Transform PropBone => Layout.SkinPropJnt1Transform;

    public override bool CanInteract() => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new BulldogLayout(SceneObject);
    }
}
