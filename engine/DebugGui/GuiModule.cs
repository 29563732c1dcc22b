using System.Runtime.CompilerServices;

namespace GameEngine;

/// <summary>Runs the immediate-mode GUI: one pass over all controls for each event and for painting, each after a layout pass.</summary>
internal sealed class GuiModule : FrameModule
{
    private readonly ConditionalWeakTable<ScriptComponent, GuiColumn> _columns = [];
    private int _controlCount;
    private int _focusedControl;
    private bool _isPointerOverControl;
    private bool _isFocusedControlDrawn;

    public static GuiModule Current { get; private set; } = null!;

    public GuiEvent Event { get; private set; } = new(GuiEventType.Used, default);

    public GuiCanvas Canvas { get; } = new();

    public GuiColumn Column { get; private set; } = new();

    /// <summary>The number of the control that is being pressed, or 0.</summary>
    public int Held { get; private set; }

    public GuiTextEditor TextEditor { get; } = new();

    public bool HoldsPointer { get; private set; }

    /// <summary>Whether a control has consumed this frame's press, so that the UI behind it must ignore the press.</summary>
    public bool ConsumedPress { get; private set; }

    /// <summary>Whether a text field has consumed this frame's key presses.</summary>
    public bool ConsumedKeys { get; private set; }

    /// <summary>The area of the focused text field in pixels from the lower left corner of the window, or null.</summary>
    public Rect? TextFieldArea { get; private set; }

    public override void Start(EngineHost host)
    {
        Current = this;
        Gui.Enabled = true;
        Gui.Color = Color.White;
        Gui.Skin = new GuiSkin();
    }

    public override void PaintGuiEvents()
    {
        ConsumedPress = false;
        ConsumedKeys = _focusedControl != 0;
        if (!EngineHost.Current.Scripts.PaintsGui)
            return;
        foreach (var inputEvent in InputModule.Current.State.Events.ToArray())
        {
            if (Translate(inputEvent) is not { } next)
                continue;
            RunPass(new GuiEvent(GuiEventType.Layout, next.Pointer));
            if (next.Type == GuiEventType.KeyDown && _focusedControl != 0)
                Type(next);
            else if (next.Type == GuiEventType.MouseDown)
                _focusedControl = 0;
            RunPass(next);
            var isPress = inputEvent.Kind is InputKind.Press or InputKind.TouchBegin;
            ConsumedPress |= isPress && next.Type == GuiEventType.Used;
        }

        // Without this, a control that disappears before the release would capture the pointer for ever.
        if (!Pointer.IsHeld(0))
            Held = 0;
    }

    public override void PaintGui()
    {
        Canvas.Boxes.Clear();
        if (!EngineHost.Current.Scripts.PaintsGui)
        {
            HoldsPointer = false;
            _focusedControl = 0;
            TextFieldArea = null;
            return;
        }

        var pointer = Gui.FromScreen(Pointer.Position);
        RunPass(new GuiEvent(GuiEventType.Layout, pointer));
        _isPointerOverControl = false;
        _isFocusedControlDrawn = false;
        RunPass(new GuiEvent(GuiEventType.Repaint, pointer));
        if (!_isFocusedControlDrawn)
            _focusedControl = 0;
        if (_focusedControl == 0)
            TextFieldArea = null;
        HoldsPointer = _isPointerOverControl || Held != 0;
    }

    /// <summary>Starts the controls of the next component, which has its own column.</summary>
    public void Begin(ScriptComponent script)
    {
        Column = _columns.GetOrCreateValue(script);
        Column.Begin(Event.Type == GuiEventType.Layout);
    }

    /// <summary>Returns the number of the next control. It stays the same in all passes and frames in which the same controls come before it.</summary>
    public int NextControl() => ++_controlCount;

    /// <summary>Notes whether the pointer is over a control.</summary>
    public void TrackPointer(Rect area) => _isPointerOverControl |= area.Contains(Event.Pointer);

    public void Focus(int control, string text)
    {
        _focusedControl = control;
        TextEditor.Begin(text);
    }

    /// <summary>Keeps the keyboard focus on the text field that has it. Without this call in a frame's repaint pass, the field loses the focus.</summary>
    /// <returns>Whether the field has the focus.</returns>
    public bool KeepFocus(int control, Rect area)
    {
        if (_focusedControl != control)
            return false;
        _isFocusedControlDrawn = true;
        TextFieldArea = Gui.ToScreen(area);
        return true;
    }

    /// <summary>Handles the current event for a control, which captures the pointer from a press until the release.</summary>
    public GuiPress HandlePress(int control, Rect area)
    {
        TrackPointer(area);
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

    private GuiEvent? Translate(in InputEvent inputEvent)
    {
        var pointer = Gui.FromScreen(Pointer.Position);
        return inputEvent.Kind switch
        {
            InputKind.Press => new GuiEvent(GuiEventType.MouseDown, pointer, inputEvent.Button),
            InputKind.TouchBegin when Pointer.WentDown(0) => new GuiEvent(GuiEventType.MouseDown, pointer),
            InputKind.Release => new GuiEvent(GuiEventType.MouseUp, pointer, inputEvent.Button),
            InputKind.TouchEnd when Pointer.WentUp(0) => new GuiEvent(GuiEventType.MouseUp, pointer),
            InputKind.Move or InputKind.TouchMove when Held != 0 => new GuiEvent(GuiEventType.MouseDrag, pointer),
            InputKind.KeyDown or InputKind.KeyRepeat => new GuiEvent(GuiEventType.KeyDown, pointer, key: inputEvent.Key),
            InputKind.Text => new GuiEvent(GuiEventType.KeyDown, pointer, text: inputEvent.Text),
            _ => null,
        };
    }

    // The focused text field gets a key before all other controls, and Keyboard.WentDown does not report it. Keyboard.IsHeld still does.
    private void Type(GuiEvent keyEvent)
    {
        if (keyEvent.Text.Length > 0)
            TextEditor.Add(keyEvent.Text);
        else if (keyEvent.Key is Key.Return or Key.KeypadEnter or Key.Escape)
            _focusedControl = 0;
        else
            TextEditor.HandleKey(keyEvent.Key);
        InputModule.Current.State.KeysDown.Remove(keyEvent.Key);
        keyEvent.Use();
    }

    private void RunPass(GuiEvent inputEvent)
    {
        Event = inputEvent;
        _controlCount = 0;
        Gui.Enabled = true;
        Gui.Color = Color.White;
        EngineHost.Current.Scripts.PaintGui();
    }
}
