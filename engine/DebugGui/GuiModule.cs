using System.Numerics;
using System.Runtime.CompilerServices;

namespace GameEngine;

/// <summary>Runs the passes of the immediate-mode GUI: a layout pass before each event and before painting.</summary>
internal sealed class GuiModule : FrameModule
{
    private readonly ConditionalWeakTable<ScriptComponent, GuiColumn> _columns = [];
    private int _controls;
    private int _focused;
    private bool _pointerNoted;
    private bool _focusNoted;

    public static GuiModule Current { get; private set; } = null!;

    public GuiEvent Event { get; private set; } = new(GuiEventType.Used, default);

    public GuiCanvas Canvas { get; } = new();

    public GuiColumn Column { get; private set; } = new();

    /// <summary>The control that was pressed and not yet let go, or 0.</summary>
    public int Held { get; private set; }

    public GuiTextEditor Typing { get; } = new();

    public bool HoldsPointer { get; private set; }

    /// <summary>Whether a control has consumed this frame's press, so that the UI below ignores it.</summary>
    public bool TookPress { get; private set; }

    /// <summary>Whether a text field has taken the keys of this frame.</summary>
    public bool TookKeys { get; private set; }

    /// <summary>Where the text field with the focus is on the screen, in pixels from the lower left.</summary>
    public Rect? TypingArea { get; private set; }

    public override void Start(EngineHost host)
    {
        Current = this;
        Gui.Enabled = true;
        Gui.Color = Color.White;
        Gui.Skin = new GuiSkin();
    }

    public override void PaintGuiEvents()
    {
        TookPress = false;
        TookKeys = _focused != 0;
        if (!EngineHost.Current.Scripts.PaintsGui)
            return;
        foreach (var inputEvent in InputModule.Current.State.Events.ToArray())
        {
            if (Translate(inputEvent) is not { } next)
                continue;
            Pass(new GuiEvent(GuiEventType.Layout, next.Pointer));
            if (next.Type == GuiEventType.KeyDown && _focused != 0)
                Type(next);
            else if (next.Type == GuiEventType.MouseDown)
                _focused = 0;
            Pass(next);
            TookPress |= inputEvent.Kind is InputKind.Press or InputKind.TouchBegin && next.Type == GuiEventType.Used;
        }

        // A control that disappears before the release would otherwise capture the pointer for ever.
        if (!Pointer.IsHeld(0))
            Held = 0;
    }

    public override void PaintGui()
    {
        Canvas.Triangles.Clear();
        if (!EngineHost.Current.Scripts.PaintsGui)
        {
            HoldsPointer = false;
            TypingArea = null;
            return;
        }

        var pointer = ToGui(Pointer.Position);
        Pass(new GuiEvent(GuiEventType.Layout, pointer));
        _pointerNoted = _focusNoted = false;
        Pass(new GuiEvent(GuiEventType.Repaint, pointer));
        if (!_focusNoted)
            _focused = 0;
        if (_focused == 0)
            TypingArea = null;
        HoldsPointer = _pointerNoted || Held != 0;
    }

    /// <summary>Starts the next component, which has its own column.</summary>
    public void Begin(ScriptComponent script)
    {
        Column = _columns.GetOrCreateValue(script);
        Column.Begin(Event.Type == GuiEventType.Layout);
    }

    public int NextControl() => ++_controls;

    public void NotePointer(Rect area) => _pointerNoted |= area.Contains(Event.Pointer);

    public void Focus(int control, string text)
    {
        _focused = control;
        Typing.Begin(text);
    }

    /// <summary>Whether a text field has the keyboard focus. A field that is no longer drawn loses it.</summary>
    public bool HasFocus(int control, Rect area)
    {
        if (_focused != control)
            return false;
        _focusNoted = true;
        TypingArea = new Rect(area.X, Window.Height - area.Top, area.Width, area.Height);
        return true;
    }

    /// <summary>Handles presses for a control, capturing the pointer from a press inside it until the release.</summary>
    public GuiPress HandlePress(int control, Rect area)
    {
        NotePointer(area);
        var inside = area.Contains(Event.Pointer);
        switch (Event.Type)
        {
            case GuiEventType.MouseDown when inside && Gui.Enabled && Event.Button == 0:
                Held = control;
                Event.Use();
                return GuiPress.Began;
            case GuiEventType.MouseDrag when Held == control:
                Event.Use();
                return GuiPress.Moved;
            case GuiEventType.MouseUp when Held == control && Event.Button == 0:
                Held = 0;
                Event.Use();
                return inside && Gui.Enabled ? GuiPress.Clicked : GuiPress.Ended;
            default:
                return GuiPress.None;
        }
    }

    private static Vector2 ToGui(Vector2 point) => new(point.X, Window.Height - point.Y);

    private GuiEvent? Translate(in InputEvent inputEvent)
    {
        var pointer = ToGui(Pointer.Position);
        return inputEvent.Kind switch
        {
            InputKind.Press => new GuiEvent(GuiEventType.MouseDown, pointer, inputEvent.Button),
            InputKind.TouchBegin when Pointer.WentDown(0) => new GuiEvent(GuiEventType.MouseDown, pointer),
            InputKind.Release => new GuiEvent(GuiEventType.MouseUp, pointer, inputEvent.Button),
            InputKind.TouchEnd when Pointer.WentUp(0) => new GuiEvent(GuiEventType.MouseUp, pointer),
            InputKind.Move or InputKind.TouchMove when Held != 0 => new GuiEvent(GuiEventType.MouseDrag, ToGui(inputEvent.Position)),
            InputKind.KeyDown or InputKind.KeyRepeat => new GuiEvent(GuiEventType.KeyDown, pointer, key: inputEvent.Key),
            InputKind.Text => new GuiEvent(GuiEventType.KeyDown, pointer, text: inputEvent.Text),
            _ => null,
        };
    }

    // The focused field gets the key before earlier controls and before code that polls the keyboard.
    private void Type(GuiEvent struck)
    {
        if (struck.Text.Length > 0)
            Typing.Add(struck.Text);
        else if (struck.Key is Key.Return or Key.KeypadEnter or Key.Escape)
            _focused = 0;
        else
            Typing.HandleKey(struck.Key);
        InputModule.Current.State.KeysDown.Remove(struck.Key);
        struck.Use();
    }

    private void Pass(GuiEvent inputEvent)
    {
        Event = inputEvent;
        _controls = 0;
        Gui.Enabled = true;
        Gui.Color = Color.White;
        EngineHost.Current.Scripts.PaintGui();
    }
}
