using System;
using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace EngineWidgets;

/// <summary>A tab button that is on or off. At most one tab of a group is on.</summary>
public sealed class TabControl : TeacherDashboardButton
{
    public List<ColorTransition> Transitions = [];

    private TabGroup? _tabGroup = null;
    private bool m_IsOn;

    /// <summary>Raised with the new value, even if it is unchanged.</summary>
    public event Action<bool>? ValueChanged;

    /// <summary>Whether colours change without a fade. Not used at present.</summary>
    public bool InstantTransition { get; set; }

    public TabGroup? TabGroup
    {
        get => _tabGroup;
        set => SetTabGroup(value);
    }

    public bool isOn
    {
        get => m_IsOn;
        set => Set(value, true);
    }

    public void SetTabGroup(TabGroup? newGroup)
    {
        if (_tabGroup.Exists())
            _tabGroup.UnregisterTabControl(this);
        _tabGroup = newGroup;
        if (_tabGroup.Exists())
            _tabGroup.RegisterTabControl(this);
    }

    /// <summary>Changes the value, after the group's <see cref="TabGroup.BlockInput"/> if there is one.</summary>
    public void Set(bool value, bool sendCallback = true)
    {
        Assert.NotNull(_tabGroup, "The tab {0} has no group.", this);
        if (_tabGroup.BlockInput is { } block)
        {
            new Coroutine(block).Deleted += _ => SetUnlessSkipped(value, sendCallback);
            return;
        }

        m_IsOn = value;
        if (value)
            _tabGroup.NotifyTabControlOn(this);
        if (sendCallback)
            ValueChanged?.Invoke(m_IsOn);
        UpdateDisplay(false);
    }

    /// <summary>Changes the value without raising <see cref="ValueChanged"/>.</summary>
    public void ToggleVisuals(bool isOn) => Set(isOn, false);

    /// <summary>Switches the tab off immediately, bypassing the group.</summary>
    public void SetToDefaultState()
    {
        m_IsOn = false;
        ValueChanged?.Invoke(false);
        UpdateDisplay(true);
    }

    public void InternalToggle()
    {
        if (SceneObject.ActiveInScene)
            Set(!m_IsOn);
    }

    /// <summary>Switches the tab on. A click never switches it off.</summary>
    public void Clicked()
    {
        if (m_IsOn)
            Set(true);
        else
            InternalToggle();
    }

    public void UpdateDisplay(bool instant)
    {
        DisableDownStateImage = m_IsOn;
        if (!SceneObject.ActiveInScene)
            return;
        foreach (var transition in Transitions)
        {
            if (!transition.TargetGraphic.Exists())
                continue;
            var colour = TeacherPlatformColours.GetColor(m_IsOn ? transition.SelectedColor : transition.NormalColor);
            transition.TargetGraphic.FadeColor(colour, instant || InstantTransition ? 0 : transition.FadeDuration, unscaled: true);
        }
    }

    protected override void Wake()
    {
        OnClick += Clicked;
        base.Wake();
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        SetTabGroup(_tabGroup);
        UpdateDisplay(true);
    }

    protected override void Begin() => UpdateDisplay(true);

    private void SetUnlessSkipped(bool value, bool sendCallback)
    {
        if (!_tabGroup.Exists())
            return;
        if (!_tabGroup.SkipTabChange)
            Set(value, sendCallback);
        _tabGroup.SkipTabChange = false;
    }
}
