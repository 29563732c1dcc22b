using Client.Assets.World.Physicals.Environment.Interactables;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>A sparkle effect that attaches itself to a scene object. Not used at present.</summary>
public sealed class Shine(SceneObject parent, Scope scope) : Physical(scope)
{
    public override object PrefabKey => Prefabs.Shine;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(parent);
    }
}
