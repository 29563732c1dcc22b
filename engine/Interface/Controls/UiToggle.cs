using System;

namespace GameEngine;

/// <summary>A switch that a click turns on and off.</summary>
public sealed class UiToggle : UiControl, IPointerClick
{
    /// <summary>Raised with the new value, for taps and for values set in code alike.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowMark();
            if (value)
                Group?.SwitchOffOthers(this);
            UiCalls.Raise(Changed, value, this);
        }
    }

    /// <summary>The graphic that is seen only while the toggle is on.</summary>
    public UiGraphic? Mark
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    /// <summary>The group in which at most one toggle is on.</summary>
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
        if (IsOn && Group is { AllowNoneOn: false } && !Group.HasOtherOn(this))
            return;
        IsOn = !IsOn;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        ShowMark();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        Group?.Leave(this);
    }

    private void ShowMark()
    {
        if (Mark.Exists())
            Mark.FadeAlpha(IsOn ? 1 : 0, 0);
    }
}
