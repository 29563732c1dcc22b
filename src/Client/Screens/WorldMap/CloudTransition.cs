using System;
using Client.Animations.Screens.Common.Internals.Animations.CloudTransition;
using Client.Layouts.Screens.Common.CloudTransition;
using Tech.Engine;

namespace Client.Screens.WorldMap;

/// <summary>A transition in which clouds cover the screen and clear again. The first animation starts when it is instantiated.</summary>
public class CloudTransition(Scope scope) : Physical(scope)
{
    /// <summary>Raised when the clouds of the first animation cover the screen. Not used at present.</summary>
    public event Action? OnEntered;

    /// <summary>Raised when the clouds have cleared after <see cref="Exit"/>. Not used at present.</summary>
    public event Action? OnExited;

    public override object PrefabKey => Assets.Screens.Common.CloudTransition;

    public override bool CanvasObject => true;

    protected CloudTransitionLayout Layout { get; private set; } = null!;

    /// <summary>Plays the first animation again. Not used at present.</summary>
    public void Enter() => Layout.Animator.Play(CloudTransitionAnimations.CloudTransitionEnter.Name);

    public void Exit() => Layout.Animator.Play(CloudTransitionAnimations.CloudTransitionExit.Name);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new CloudTransitionLayout(SceneObject);
        Layout.AnimationEventTrigger.AddEventTriggerListener("Entered", _ => OnEntered?.Invoke());
        Layout.AnimationEventTrigger.AddEventTriggerListener("Exited", _ => OnExited?.Invoke());
    }
}
