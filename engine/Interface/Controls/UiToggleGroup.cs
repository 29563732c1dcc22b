using System.Collections.Generic;

namespace GameEngine;

/// <summary>A group of toggles, of which at most one can be on. A click can't switch that one off, but code can.</summary>
public sealed class UiToggleGroup : UiPart
{
    private readonly List<UiToggle> _toggles = [];

    internal void Join(UiToggle toggle)
    {
        if (_toggles.Contains(toggle))
            return;
        _toggles.Add(toggle);
        if (toggle.IsOn)
            SwitchOffOthers(toggle);
    }

    internal void Leave(UiToggle toggle) => _toggles.Remove(toggle);

    internal void SwitchOffOthers(UiToggle toggle)
    {
        foreach (var other in _toggles.ToArray())
        {
            if (other != toggle)
                other.IsOn = false;
        }
    }
}
