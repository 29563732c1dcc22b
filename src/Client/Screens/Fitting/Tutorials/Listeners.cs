using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Adds event handlers for a tutorial step, and removes them all together.</summary>
internal sealed class Listeners
{
    private readonly List<Action> _removals = [];

    /// <param name="toggles">The toggles to listen to.</param>
    /// <param name="handler">Called with the new state, whether the player or code has changed it.</param>
    public void OnChange(IEnumerable<UiToggle> toggles, Action<bool> handler)
    {
        foreach (var toggle in toggles)
        {
            toggle.Changed += handler;
            _removals.Add(() => toggle.Changed -= handler);
        }
    }

    public void OnClick(UiButton button, Action handler)
    {
        button.Clicked += handler;
        _removals.Add(() => button.Clicked -= handler);
    }

    /// <param name="pager">The scroll view to listen to.</param>
    /// <param name="began">Called when the pager begins to scroll.</param>
    /// <param name="ended">Called when it has stopped at a page.</param>
    public void OnScroll(ScrollRectSnap pager, Action began, Action ended)
    {
        pager.OnScrollBegan += began;
        pager.OnScrollEnded += ended;
        _removals.Add(() => pager.OnScrollBegan -= began);
        _removals.Add(() => pager.OnScrollEnded -= ended);
    }

    public void RemoveAll()
    {
        _removals.ForEach(static remove => remove());
        _removals.Clear();
    }
}
