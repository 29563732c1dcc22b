/*
 * Shows a texture on a clickable canvas object and passes clicks on to its subscribers.
 * PostInstantiate creates the layout that SetImage writes to, so the icon must have been
 * instantiated before it is given a picture.
 */
using System;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.LearningJourney.LearningContentIcon;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>The picture of a word on the first page of a learning journey.</summary>
public sealed class LearningContentIcon(Scope scope) : Physical2D(scope)
{
    private LearningContentIconLayout _layout = null!;

    public event Action? OnClick;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningContentIcon;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    public void SetImage(Texture? texture) => _layout.RawImage.Texture = texture;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningContentIconLayout(SceneObject);
        // The bounce comes before the event, so the icon reacts to a tap even when OnClick has no
        // subscribers.
        _layout.Button.OnClick += () =>
        {
            Flourish.Bounce(SceneObject);
            OnClick?.Invoke();
        };
    }
}
