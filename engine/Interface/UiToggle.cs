using System;

namespace GameEngine;

/// <summary>A switch that a click turns on and off.</summary>
public sealed class UiToggle : UiControl, IPointerClick
{
    private bool _isOn;
    private UiToggleGroup? _group;

    /// <summary>Raised with the new value, for taps and for values set in code alike.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            ShowMark();
            if (value)
                _group?.SwitchOffOthers(this);
            UiCalls.Raise(Changed, value, this);
        }
    }

    /// <summary>The graphic that is seen only while the toggle is on.</summary>
    public UiGraphic? Mark { get; set; }

    /// <summary>Switches with a common group: of them one is on at most.</summary>
    public UiToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Leave(this);
            _group = value;
            _group?.Join(this);
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable)
            return;
        if (_isOn && _group is { AllowNoneOn: false } && !_group.HasOtherOn(this))
            return;
        IsOn = !_isOn;
    }

    internal override void CameAlive()
    {
        base.CameAlive();
        _group?.Join(this);
        ShowMark();
    }

    internal override void Gone()
    {
        base.Gone();
        _group?.Leave(this);
    }

    private void ShowMark() => Mark?.FadeAlpha(_isOn ? 1 : 0, 0);
}
