using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Base of the dots on the journey's path. That of the page in view is larger.</summary>
public abstract class LearningJourneyDot : Physical
{
    private const float ScaleTweenTime = 0.33f;

    protected LearningJourneyDot(Scope scope) : base(scope)
    {
    }

    /// <summary>For a dot that the frame brings along.</summary>
    protected LearningJourneyDot(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: true)
    {
    }

    public override object? PrefabKey => null;

    public override bool CanvasObject => true;

    protected virtual float NormalScale => 1;

    protected abstract float BigFocusedScale { get; }

    public virtual void SetFocused(bool focused) =>
        Glidex.ScaleTo(SceneObject, new Vector3(focused ? BigFocusedScale : NormalScale), ScaleTweenTime, Glidex.EaseType.easeInOutBack);
}
