using System.Collections.Generic;

namespace GameEngine;

/// <summary>A group of toggles, of which at most one can be on.</summary>
public sealed class UiToggleGroup : UiPart
{
    private readonly List<UiToggle> _toggles = [];

    /// <summary>Whether the user can switch off the only toggle that is on. Code always can.</summary>
    public bool AllowNoneOn { get; set; }

    internal void Join(UiToggle toggle)
    {
        if (_toggles.Contains(toggle))
            return;
        _toggles.Add(toggle);
        if (toggle.IsOn)
            SwitchOffOthers(toggle);
    }

    internal void Leave(UiToggle toggle) => _toggles.Remove(toggle);

    internal bool HasOtherOn(UiToggle toggle) => _toggles.Exists(other => other != toggle && other.IsOn);

    internal void SwitchOffOthers(UiToggle toggle)
    {
        foreach (var other in _toggles.ToArray())
        {
            if (other != toggle)
                other.IsOn = false;
        }
    }
}
