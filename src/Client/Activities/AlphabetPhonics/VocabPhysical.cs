using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The object that a word names. It deletes itself when its animation ends.</summary>
public sealed class VocabPhysical(Scope scope, object wordKey) : PhysicalGeneric(scope, wordKey)
{
    private static readonly Animation Present = new("Present");

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        SetDependant(AnimationUtility.WaitWhileAnimStateIs(SceneObject.Get<Animator>()!, Scope, Present)).Deleted += _ => Delete();
    }
}
