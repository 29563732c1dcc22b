using System;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>Covers the picture while the world behind it changes, and keeps the child from touching anything meanwhile.</summary>
public abstract class Transition(Scope scope)
{
    private TransitionScreen? _transitionScreen;

    /// <summary>Raised when the picture begins to open.</summary>
    public event Action? OnFinished;

    protected Scope Scope { get; } = scope;

    /// <returns>What ends when the picture is covered.</returns>
    public Transient Start()
    {
        _transitionScreen = ScreenManager.Overlay(new TransitionScreen());
        return Enter();
    }

    /// <param name="back">Whether the child may touch things again afterwards.</param>
    /// <returns>What ends when the picture is open.</returns>
    public Transient Finish(bool back = true)
    {
        Application.CompactMemory();
        var opening = Exit();
        if (back)
            opening.Deleted += _ => RemoveScreen();
        OnFinished?.Invoke();
        return opening;
    }

    /// <summary>Opens the picture at once.</summary>
    public virtual void Skip()
    {
        RemoveScreen();
        OnFinished?.Invoke();
    }

    protected abstract Transient Enter();

    protected abstract Transient Exit();

    private void RemoveScreen()
    {
        if (_transitionScreen != null && ScreenManager.Owns(_transitionScreen))
            ScreenManager.Remove(_transitionScreen);
    }
}
