using System;

namespace GameEngine;

/// <summary>A check box. In a <see cref="UiToggleGroup"/> it is a radio button, which a click can turn on but not off.</summary>
public sealed class UiToggle : UiControl, IPointerClick
{
    /// <summary>Raised with the new value after every change, including one from code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            UpdateMark();
            if (value)
                Group?.SwitchOffOthers(this);
            SafeEvents.Raise(Changed, value, this);
        }
    }

    /// <summary>The graphic that is visible only while the toggle is on.</summary>
    public UiGraphic? Mark
    {
        get;
        set
        {
            field = value;
            UpdateMark();
        }
    }

    /// <summary>The group in which at most one toggle can be on, or null.</summary>
    public UiToggleGroup? Group
    {
        get;
        set
        {
            field?.Leave(this);
            field = value;
            field?.Join(this);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable)
            return;
        if (!IsOn || Group == null)
            IsOn = !IsOn;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        UpdateMark();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        Group = null;
    }

    private void UpdateMark()
    {
        if (Mark.Exists())
            Mark.FadeAlpha(IsOn ? 1 : 0, 0);
    }
}
