using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A drop-down control, which shows the chosen option and opens the list of all options on a click.</summary>
public sealed class UiDropdown : UiControl, IPointerClick, IKeyHandler
{
    private int _value;
    private UiDropdownList? _list;

    /// <summary>Raised with the new index, including when it is set from code.</summary>
    public event Action<int>? Changed;

    /// <summary>The options. Replacing them clamps the value and raises no event.</summary>
    public IReadOnlyList<UiDropdownOption> Options
    {
        get;
        set
        {
            field = value;
            Close();
            _value = Math.Clamp(_value, 0, Math.Max(value.Count - 1, 0));
            UpdateLabel();
        }
    } = [];

    /// <summary>The index of the chosen option.</summary>
    public int Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(Options.Count - 1, 0));
            if (_value == value)
                return;
            _value = value;
            UpdateLabel();
            SafeEvents.Raise(Changed, value, this);
        }
    }

    /// <summary>The text that shows the chosen option, and whose style the list copies.</summary>
    /// <remarks>By default, it is the first text on or below this object that does not belong to a nested button. If there is none, one is added.</remarks>
    public UiText? Label
    {
        get;
        set
        {
            field = value;
            UpdateLabel();
        }
    }

    public bool IsOpen => _list.Exists();

    public void Open()
    {
        if (IsOpen || !IsLive || Options.Count == 0 || Canvas?.Root is not { } canvas)
            return;
        // A child of the root canvas is in front of all other elements, and no mask clips it.
        var cover = ControlParts.AddElement<UiImage>("DropdownList", canvas);
        cover.SceneObject.Layer = SceneObject.Layer;
        cover.Color = Color.Clear;
        _list = cover.SceneObject.Add<UiDropdownList>();
        _list.Fill(this);
    }

    public void Close()
    {
        if (IsOpen)
            _list!.SceneObject.Destroy();
        _list = null;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0 && Interactable)
            Open();
    }

    void IKeyHandler.HandleKey(Key key)
    {
        if (IsOpen)
            _list!.HandleKey(key);
        else if (Interactable && key is (Key.Up or Key.Down))
            Value += key == Key.Up ? -1 : 1;
    }

    internal void Choose(int option)
    {
        Close();
        Select();
        Value = option;
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        Close();
    }

    private void UpdateLabel()
    {
        if (!IsDestroyed && !Label.Exists() && Options.Count > 0)
        {
            // The setter calls this method again, which then sets the text.
            Label = ControlParts.FindOrAddText(this);
        }
        else if (Label.Exists())
        {
            Label.Text = _value < Options.Count ? Options[_value].Text : "";
        }
    }
}
