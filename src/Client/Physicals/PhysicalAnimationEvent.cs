using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Animations;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The base class of models whose animations trigger sounds, effects and texture changes, according to the tables on their object.</summary>
public abstract class PhysicalAnimationEvent : Physical
{
    private ModelTextureAnimator? _modelTextureAnimator;

    protected PhysicalAnimationEvent(Scope scope) : base(scope)
    {
    }

    /// <inheritdoc cref="Physical(SceneObject, Scope, bool)"/>
    protected PhysicalAnimationEvent(SceneObject sceneObject, Scope scope, bool preserveSceneObject)
        : base(sceneObject, scope, preserveSceneObject)
    {
    }

    /// <inheritdoc cref="Physical(SceneObject, Scope, bool, bool)"/>
    protected PhysicalAnimationEvent(SceneObject sceneObject, Scope scope, bool preserveSceneObject, bool shouldSetColliders)
        : base(sceneObject, scope, preserveSceneObject, shouldSetColliders)
    {
    }

    /// <summary>The sounds of the model's animations; null if it has none.</summary>
    internal AnimationFMODEventTrigger? AnimationSounds { get; private set; }

    /// <summary>Waits until the textures of the face have loaded. Not used at present.</summary>
    public IEnumerator ReadyForPhotoShoot() => _modelTextureAnimator?.WaitUntilLoaded() ?? Enumerable.Empty<object>().GetEnumerator();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ReadAnimationTables();
    }

    /// <summary>Reads the tables on the object. A class that wraps a scene object with tables must call this.</summary>
    protected void ReadAnimationTables()
    {
        if (SceneObject.Get<FXEventDict>() is { } effects)
            _ = new AnimationFXEventTrigger(Scope, SceneObject, effects);
        if (SceneObject.Get<FMODEventDict>() is { } sounds)
        {
            var player = new AnimationFMODEventTrigger(Scope, SceneObject, sounds);
            AnimationSounds = player;
            Deleted += _ => player.DeleteSounds();
        }

        if (SceneObject.Get<ModelTexAnimDict>() is { } faces)
            AnimateFaces(faces.Make());
    }

    protected override void Step()
    {
        base.Step();
        if (State == PhysicalState.Instantiated)
            _modelTextureAnimator?.Step();
    }

    private void AnimateFaces(List<ModelTexAnimDict.Data> faces)
    {
        var animator = new ModelTextureAnimator(Scope);
        _modelTextureAnimator = animator;
        foreach (var face in faces)
        {
            animator.AddCurveFile(face.CurveAssetKey);
            animator.AddMaterialGroup(face.MaterialGroupAssetKey, face.MaterialPrefixName);
        }

        // Ends with the model, so that nothing is bound to a deleted one.
        NewCoroutine(() => Bind(animator, faces));
    }

    private IEnumerator Bind(ModelTextureAnimator animator, List<ModelTexAnimDict.Data> faces)
    {
        yield return animator.WaitUntilLoaded();
        animator.SetAnimator(SceneObject.Get<Animator>());
        foreach (var face in faces)
        {
            var renderer = SceneObject.Find(face.SkinnedMeshRendererPath)?.Get<SkinnedMeshRenderer>()
                ?? throw new KeyNotFoundException($"{SceneObjectName} has nothing to draw its {face.Name} with at \"{face.SkinnedMeshRendererPath}\".");
            animator.Bind(renderer, face.MaterialGroupAssetKey, face.CurveAssetKey);
        }
    }
}
