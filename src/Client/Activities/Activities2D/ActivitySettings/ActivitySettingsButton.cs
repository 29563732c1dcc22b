using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>Base of the buttons of a game's settings page.</summary>
public abstract class ActivitySettingsButton(Scope scope, params object[] imageKeys) : Physical(scope)
{
    public static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    public event Action? OnPressed;

    public abstract ActivitySettings.ButtonType Type { get; }

    public override bool CanvasObject => true;

    /// <summary>The pictures that the button can show, in the order of their keys.</summary>
    protected List<Sprite> Sprites { get; } = [];

    /// <summary>A routine that loads the button and shows it.</summary>
    public IEnumerator LoadAndInstantiate()
    {
        yield return NewCoroutine(Load);
        while (!IsLoaded && !IsInstatiated)
            yield return null;
        if (!IsInstatiated)
            Instantiate();
    }

    public void TriggerOnPress() => OnPressed?.Invoke();

    public virtual void Highlight(bool shouldHighlight)
    {
    }

    protected override IEnumerator LoadInternal()
    {
        foreach (var sprite in Array.ConvertAll(imageKeys, LoadAsync<Sprite>))
        {
            yield return sprite;
            Sprites.Add(sprite.Value);
        }
    }

    protected void BounceAndTrigger()
    {
        Flourish.Bounce(SceneObject);
        TriggerOnPress();
    }
}
