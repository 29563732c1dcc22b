using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using EngineWidgets;
using GameEngine;

/// <summary>A group of tabs, of which at most one is on.</summary>
public sealed class TabGroup : UiPart
{
    private readonly List<TabControl> _tabControls = [];

    /// <summary>Whether the tabs share the height of the group. Not used at present.</summary>
    public bool ShouldFitTabsToSizeVertically;

    /// <summary>
    /// A routine that runs before every tab change. It allows the change by clearing this property, or cancels it with <see cref="SkipTabChange"/>.
    /// Not used at present.
    /// </summary>
    public Func<IEnumerator>? BlockInput { get; set; }

    /// <summary>Cancels the change for which <see cref="BlockInput"/> runs. Not used at present.</summary>
    public bool SkipTabChange { get; set; }

    /// <summary>Not used at present.</summary>
    public bool HasTabActive => _tabControls.Exists(static tab => tab.isOn);

    public void RegisterTabControl(TabControl tab)
    {
        if (!_tabControls.Contains(tab))
            _tabControls.Add(tab);
        Refresh();
    }

    public void UnregisterTabControl(TabControl tab)
    {
        _tabControls.Remove(tab);
        Refresh();
    }

    /// <summary>Switches all other tabs off.</summary>
    public void NotifyTabControlOn(TabControl tab)
    {
        if (BlockInput != null || SkipTabChange)
            return;
        ValidateToggleIsInGroup(tab);
        foreach (var other in _tabControls.ToArray())
        {
            if (other != tab)
                other.isOn = false;
        }
    }

    /// <summary>Returns the tab that is on; check <see cref="HasTabActive"/> first. Not used at present.</summary>
    public TabControl ActiveToggle() => _tabControls.First(static tab => tab.isOn);

    public void DisableAllControls()
    {
        foreach (var tab in _tabControls.ToArray())
            tab.SetToDefaultState();
    }

    /// <summary>Divides the height among the tabs, if they share it.</summary>
    public void Refresh()
    {
        if (!ShouldFitTabsToSizeVertically)
            return;
        var height = UiRect.Size.Y / _tabControls.Count;
        foreach (var tab in _tabControls)
            tab.UiRect.SizeOnCanvas = new Vector2(tab.UiRect.SizeOnCanvas.X, height);
    }

    public void ValidateToggleIsInGroup(TabControl? tab)
    {
        if (tab == null || !_tabControls.Contains(tab))
            throw new ArgumentException($"TabControl {tab} is not part of TabGroup {this}");
    }
}
