/*
 * Turns clicks on a canvas button into the OnButtonPressed event, and lets its owner lock the
 * button through IsInteractable.
 */
using System;
using Client.Layouts.Activities.MemoryMatch.UI.RestartButton;
using Tech.Engine;
using Templates = Client.Assets.Activities.MemoryMatch_.UI;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>The teacher's button that leads back to the settings page.</summary>
public class MemoryMatchRestartButton(Scope scope) : Physical2D(scope)
{
    private RestartButtonLayout _layout = null!;

    public event Action? OnButtonPressed;

    /// <summary>
    /// Usable only after PostInstantiate, since _layout is null before it.
    /// </summary>
    public bool IsInteractable
    {
        get => _layout.RestartButton.Interactable;
        set => _layout.RestartButton.Interactable = value;
    }

    public override object PrefabKey => Templates.RestartButton;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RestartButtonLayout(SceneObject);
        // The lambda reads the event at each click, so handlers added later are called too, and a
        // click without handlers does nothing.
        _layout.RestartButton.Clicked += () => OnButtonPressed?.Invoke();
    }
}
