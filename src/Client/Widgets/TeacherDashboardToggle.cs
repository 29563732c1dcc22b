using System;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;

namespace Client.UiExtensions;

/// <summary>A button that switches between two states at each press, and shows them by the colours of its graphics. Not used at present.</summary>
public sealed class TeacherDashboardToggle : TeacherDashboardButton
{
    // These fields are set by templates.
    private ToggleGraphics[] _switchableGraphics = [];
    private bool _toggleState;

    public bool ToggleState
    {
        get => _toggleState;
        set
        {
            _toggleState = value;
            foreach (var graphics in _switchableGraphics)
                graphics.Graphic.Color = TeacherPlatformColours.GetColor(value ? graphics.OnColour : graphics.OffColour);
        }
    }

    public void SetToggleState(bool value) => ToggleState = value;

    public override void OnPointerDown(PointerEvent pointer)
    {
        ToggleState = !ToggleState;
        base.OnPointerDown(pointer);
    }

    protected override void Begin() => ToggleState = _toggleState;

    /// <summary>A graphic whose colour shows the state of the toggle.</summary>
    [Serializable]
    public sealed class ToggleGraphics
    {
        public UiGraphic Graphic = null!;
        public FontColour OnColour;
        public FontColour OffColour;
    }
}
