using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Base of the dots on the journey's path. That of the page in view is larger.</summary>
public abstract class LearningJourneyDot : PhysicalAnimationEvent
{
    private const float ScaleTweenTime = 0.33f;

    protected LearningJourneyDot(Scope scope) : base(scope)
    {
    }

    /// <summary>For a dot that the interface's template contains.</summary>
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
        Glidex.ScaleTo(SceneObject, focused ? BigFocusedScale : NormalScale, ScaleTweenTime, Glidex.EaseType.easeInOutBack);
}
