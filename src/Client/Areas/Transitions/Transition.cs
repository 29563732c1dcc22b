using System;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>Covers the screen and blocks input while the area or screen behind it changes.</summary>
public abstract class Transition(Scope scope)
{
    private TransitionScreen? _transitionScreen;

    /// <summary>Raised when the screen begins to be uncovered. Not used at present.</summary>
    public event Action? OnFinished;

    protected Scope Scope { get; } = scope;

    /// <returns>A transient that ends when the screen is covered.</returns>
    public Transient Start()
    {
        _transitionScreen = ScreenManager.Overlay(new TransitionScreen());
        return Enter();
    }

    /// <summary>Returns unused memory to the system, and uncovers the screen.</summary>
    /// <param name="back">Whether the input-blocking screen is removed afterwards.</param>
    /// <returns>A transient that ends when the screen is uncovered.</returns>
    public Transient Finish(bool back = true)
    {
        // Whatever was loaded behind the cover has left garbage, whose collection would otherwise interrupt the play that follows.
        Application.CompactMemory();
        var opening = Exit();
        if (back)
            opening.Deleted += _ => RemoveScreen();
        OnFinished?.Invoke();
        return opening;
    }

    /// <summary>Uncovers the screen at once. Not used at present.</summary>
    public virtual void Skip()
    {
        RemoveScreen();
        OnFinished?.Invoke();
    }

    protected abstract Transient Enter();

    protected abstract Transient Exit();

    private void RemoveScreen()
    {
        if (_transitionScreen == null)
            return;
        // Going back tells the tutorials that the world is visible again, but would also delete any screen above this one.
        if (ScreenManager.Current == _transitionScreen)
            ScreenManager.Back(_transitionScreen);
        else if (ScreenManager.Owns(_transitionScreen))
            ScreenManager.Remove(_transitionScreen);
    }
}
