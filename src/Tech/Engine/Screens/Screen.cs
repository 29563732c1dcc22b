using System;
using System.Collections;

namespace Tech.Engine;

/// <summary>A scope on the stack of screens. Only the top screen receives input, and only once it has loaded.</summary>
/// <remarks>Put it on the stack as soon as you have created it, or it refuses to load; see <see cref="ManagerCheck"/>.</remarks>
public abstract class Screen() : Scope(keepScreenActive: false)
{
    public event Action<Screen>? LosingFocus;

    public event Action<Screen>? GainingFocus;

    public event Action? HandlingInput;

    /// <summary>Not used at present.</summary>
    public virtual bool IsFullScreen => false;

    public virtual bool IsPopup => false;

    /// <summary>Whether the screen refuses to load unless it is on the stack.</summary>
    public virtual bool ManagerCheck => true;

    /// <summary>Handles the frame's input.</summary>
    public virtual void HandleInput() => HandlingInput?.Invoke();

    /// <summary>Called when another screen covers this one.</summary>
    public virtual void LostFocus() => LosingFocus?.Invoke(this);

    /// <summary>Called when this screen is on top again.</summary>
    public virtual void GainedFocus() => GainingFocus?.Invoke(this);

    /// <summary>A routine that plays the screen's transition. Not used at present.</summary>
    public virtual IEnumerator Transition()
    {
        yield break;
    }

    // Not an iterator, so that it throws when called; the scope then retries in every frame.
    protected override IEnumerator LoadAllContent() => !ManagerCheck || ScreenManager.Owns(this)
        ? base.LoadAllContent()
        : throw new InvalidOperationException("You have created a screen and not added it to the ScreenManager: " + this);
}
