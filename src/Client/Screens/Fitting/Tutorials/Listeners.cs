using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Event handlers of a tutorial step that are removed together.</summary>
internal sealed class Listeners
{
    private readonly List<Action> _removals = [];

    /// <param name="handler">Called for a switch in either direction, by the child or by code.</param>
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
