using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>A button of a settings page, with the pictures that it can show.</summary>
public abstract class ActivitySettingsButton(Scope scope, params object[] imageKeys) : Physical(scope)
{
    public event Action? OnPressed;

    public abstract ActivitySettings.ButtonType Type { get; }

    public override bool CanvasObject => true;

    /// <summary>In the order of their keys.</summary>
    protected List<Sprite> Sprites { get; } = [];

    public void Press()
    {
        Flourish.Bounce(SceneObject);
        OnPressed?.Invoke();
    }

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
}
