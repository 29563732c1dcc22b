using System;
using System.Linq;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.AlphabetPhonics;

/// <summary>A child who shows the meaning of a word by clothes and animation, such as a king or somebody unhappy.</summary>
public sealed class VocabKid(Scope scope, StudentCustomSO appearance, Transform spawnTransform) : StudentCustom(scope, appearance)
{
    /// <summary>Creates the child for a word as soon as its appearance has loaded. The future receives null if no child shows the word.</summary>
    public static Future<VocabKid?> TryCreate(Scope scope, object wordKey, Transform spawnTransform)
    {
        var result = scope.NewFuture<VocabKid?>();
        if (!HasAppearance(wordKey))
        {
            result.SetValue(null);
            return result;
        }

        Asset.LoadAsync<StudentCustomSO>(wordKey, scope, appearance =>
        {
            // The activity may have been left meanwhile.
            if (!result.IsDeleted)
                result.SetValue(new VocabKid(scope, appearance, spawnTransform));
        });
        return result;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        ActorController.SetAsStatic();
        Position = spawnTransform.Position;
        Rotation = spawnTransform.Rotation;
    }

    /// <summary>Whether a word has the appearance of a child among its assets.</summary>
    private static bool HasAppearance(object wordKey)
    {
        var endings = AssetEndings.Of(typeof(StudentCustomSO))!;
        return Asset.Mappings[wordKey].Any(path => endings.Any(ending => path.EndsWith(ending, StringComparison.Ordinal)));
    }
}
