using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>The base class of the dots on the journey's path, one for each page.</summary>
public abstract class LearningJourneyDot : PhysicalAnimationEvent
{
    private const float ScaleTweenSeconds = 0.33f;

    protected LearningJourneyDot(Scope scope) : base(scope)
    {
    }

    /// <summary>Creates a dot from an object that is already part of the interface's template.</summary>
    protected LearningJourneyDot(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: false)
    {
    }

    public override object? PrefabKey => null;

    public override bool CanvasObject => true;

    protected abstract Vector3 NormalScale { get; }

    protected abstract Vector3 BigFocusedScale { get; }

    public virtual void SetComplete(bool completed)
    {
    }

    public virtual void SetFocused(bool focused) =>
        Glidex.ScaleTo(SceneObject, focused ? BigFocusedScale : NormalScale, ScaleTweenSeconds, Glidex.EaseType.easeInOutBack);
}
