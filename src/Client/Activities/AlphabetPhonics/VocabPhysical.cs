using Client.Activities.Activities2D;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The thing that a word means.</summary>
public sealed class VocabPhysical(Scope scope, object wordKey) : PhysicalGeneric(scope, wordKey)
{
    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        Flourish.Arrive(SceneObject);
    }
}
