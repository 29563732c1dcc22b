using System;
using System.Text;

namespace GameEngine;

/// <summary>A line of text that the user types.</summary>
public sealed class UiInputField : UiControl, ISelect, IDrag
{
    private const int LongestText = 16_000;

    private string _text = "";
    private int _caret;

    // The other end of the selection; where the caret is if nothing is selected.
    private int _anchor;

    // What an input method is still putting together, shown at the caret.
    private string _composed = "";
    private UiTypedLine? _line;

    /// <summary>Raised with the new text, also for text set in code, never for equal text.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised when Return ends typing.</summary>
    public event Action<string>? Submitted;

    public event Action? GainedFocus;

    public event Action? LostFocus;

    public string Text
    {
        get => _text;
        set
        {
            value = WithoutControls(value ?? "");
            if (_text != value)
                Set(value, CaretIn(value));
        }
    }

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            if (!value)
                Deactivate();
        }
    }

    /// <summary>Whether the keys go into this field.</summary>
    public bool Focused { get; private set; }

    /// <summary>Receives the text, the index and the typed character, and returns the character to insert, or '\0' to reject it.</summary>
    public Func<string, int, char, char>? Validator { get; set; }

    /// <summary>The most characters that the user can enter; 0: no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Whether the first press selects all text, so that only a second press places the caret.</summary>
    public bool SelectsAllOnFirstPress { get; set; }

    public UiContentKind ContentKind
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shows what is typed. A field without one takes the first text on or below its object, or makes one that fills it.</summary>
    public UiText? Label
    {
        get;
        set
        {
            field = value;
            _line = null;
            Show();
        }
    }

    /// <summary>The graphic that is shown while the text is empty.</summary>
    public UiGraphic? Placeholder
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Where the caret stands in the label's text, composed characters included.</summary>
    internal int ShownCaret => _caret + _composed.Length;

    /// <summary>What is marked in the label's text: the selection, or what is being composed.</summary>
    internal (int From, int To) Marked => _composed.Length > 0 ? (_caret, ShownCaret) : Selection;

    /// <summary>The text's area on the screen, for positioning an input method's window.</summary>
    internal Rect? ScreenArea => _line?.ScreenArea;

    internal bool IsComposing => _composed.Length > 0;

    private (int From, int To) Selection => _caret < _anchor ? (_caret, _anchor) : (_anchor, _caret);

    /// <summary>Begins typing, with all of the text selected.</summary>
    public void Activate()
    {
        if (Focused || !IsLive || !Interactable)
            return;
        InterfaceModule.Current.Typing?.Deactivate();
        InterfaceModule.Current.Typing = this;
        Focused = true;
        _anchor = 0;
        _caret = Text.Length;
        Show();
        // Select the object, so that a press elsewhere ends the editing.
        Select();
        UiCalls.Raise(GainedFocus, this);
    }

    /// <summary>Ends typing; the object stays selected.</summary>
    public void Deactivate()
    {
        if (!Focused)
            return;
        InterfaceModule.Current.Typing = null;
        Focused = false;
        _composed = "";
        Show();
        UiCalls.Raise(LostFocus, this);
    }

    public void OnSelect(UiEvent selection) => Activate();

    public void OnDeselect(UiEvent selection) => Deactivate();

    public override void OnPointerDown(PointerEvent pointer)
    {
        var keepsAllSelected = SelectsAllOnFirstPress && !Focused;
        base.OnPointerDown(pointer);
        if (pointer.Button != 0)
            return;
        Activate();
        if (!keepsAllSelected)
            Place(pointer, Keyboard.IsHeld(Key.LeftShift) || Keyboard.IsHeld(Key.RightShift));
    }

    public void OnDragBegin(PointerEvent pointer)
    {
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            Place(pointer, selects: true);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    internal void Step() => _line?.Step();

    /// <summary>Takes a key or a text that was entered while the field has the focus.</summary>
    internal void Take(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.Text:
                _composed = "";
                Enter(happened.Text);
                break;
            case InputKind.Composition:
                if (_caret != _anchor && happened.Text != "")
                    Replace(Selection.From, Selection.To, "");
                _composed = happened.Text;
                Show();
                break;
            // While something is composed the keys belong to the input method.
            case InputKind.KeyDown or InputKind.KeyRepeat when !IsComposing:
                Strike(happened.Key, happened.Modifiers);
                if (happened.Text != "")
                    Enter(happened.Text);
                break;
        }
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        Show();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        Deactivate();
    }

    private static string WithoutControls(string text) =>
        text.AsSpan().IndexOfAnyInRange('\0', '\u001F') < 0 ? text : string.Concat(Array.FindAll(text.ToCharArray(), static letter => !char.IsControl(letter)));

    private void Strike(Key key, KeyModifiers modifiers)
    {
        var selects = modifiers.HasFlag(KeyModifiers.Shift);
        var command = modifiers.HasFlag(KeyModifiers.Command);
        switch (key)
        {
            case Key.Return or Key.KeypadEnter:
                Submit();
                break;
            case Key.Left:
                var before = command ? CaretSteps.BeforeWord(Text, _caret) : CaretSteps.Before(Text, _caret);
                MoveTo(!selects && !command && _caret != _anchor ? Selection.From : before, selects);
                break;
            case Key.Right:
                var after = command ? CaretSteps.AfterWord(Text, _caret) : CaretSteps.After(Text, _caret);
                MoveTo(!selects && !command && _caret != _anchor ? Selection.To : after, selects);
                break;
            case Key.Home or Key.Up:
                MoveTo(0, selects);
                break;
            case Key.End or Key.Down:
                MoveTo(Text.Length, selects);
                break;
            case Key.Backspace:
                Erase(command ? CaretSteps.BeforeWord(Text, _caret) : CaretSteps.BeforeMark(Text, _caret));
                break;
            case Key.Delete:
                Erase(command ? CaretSteps.AfterWord(Text, _caret) : CaretSteps.After(Text, _caret));
                break;
            case Key.A when command:
                _anchor = 0;
                MoveTo(Text.Length, selects: true);
                break;
            case Key.C when command:
                Copy();
                break;
            case Key.X when command:
                if (Copy())
                    Replace(Selection.From, Selection.To, "");
                break;
            case Key.V when command:
                Enter(Application.Clipboard);
                break;
        }
    }

    private void Submit()
    {
        Deactivate();
        UiCalls.Raise(Submitted, Text, this);
    }

    private bool Copy()
    {
        var (from, to) = Selection;
        if (from == to || ContentKind == UiContentKind.Password)
            return false;
        Application.Clipboard = Text[from..to];
        return true;
    }

    private void MoveTo(int caret, bool selects)
    {
        _caret = caret;
        if (!selects)
            _anchor = caret;
        Show();
    }

    private void Erase(int upTo)
    {
        var (from, to) = Selection;
        if (from == to)
        {
            from = Math.Min(upTo, _caret);
            to = Math.Max(upTo, _caret);
        }
        Replace(from, to, "");
    }

    private void Enter(string entered)
    {
        var (from, to) = Selection;
        var text = new StringBuilder(Text).Remove(from, to - from);
        var limit = CharacterLimit > 0 ? CharacterLimit : LongestText;
        var at = from;
        for (int i = 0, length; i < entered.Length && text.Length < limit; i += length)
        {
            length = char.IsSurrogatePair(entered, i) ? 2 : 1;
            var letter = Allows(entered[i]) ? Validator?.Invoke(text.ToString(), at, entered[i]) ?? entered[i] : '\0';
            if (letter == '\0' || text.Length + length > limit)
                continue;
            text.Insert(at, length == 1 ? letter.ToString() : entered.Substring(i, length));
            at += length;
        }

        // Rejected input must not delete the selection.
        if (at > from)
            Replace(from, to, text.ToString(from, at - from));
        else
            Show();
    }

    private bool Allows(char letter) => ContentKind switch
    {
        UiContentKind.Digits => char.IsAsciiDigit(letter),
        UiContentKind.Email => !char.IsControl(letter) && !char.IsWhiteSpace(letter),
        _ => !char.IsControl(letter),
    };

    private void Replace(int from, int to, string with) =>
        Set(string.Concat(Text.AsSpan(0, from), with, Text.AsSpan(to)), from + with.Length);

    private void Set(string text, int caret)
    {
        var isNew = _text != text;
        _text = text;
        _caret = _anchor = caret;
        Show();
        if (isNew)
            UiCalls.Raise(Changed, text, this);
    }

    /// <summary>Returns the caret's index in a replacement text, keeping it before the same letters if possible.</summary>
    private int CaretIn(string text)
    {
        var behind = _text.AsSpan(_caret);
        return text.AsSpan().EndsWith(behind) ? text.Length - behind.Length : Math.Min(_caret, text.Length);
    }

    private void Place(PointerEvent pointer, bool selects)
    {
        if (Focused && _line?.CharacterAt(pointer.Position, pointer.Camera) is { } character)
            MoveTo(Math.Min(character, Text.Length), selects);
    }

    private void Show()
    {
        if (!Label.Exists() && (Text != "" || Focused))
            Label = UiMaking.TextOf(this, except: Placeholder);
        if (!Label.Exists())
            return;
        if (_line == null)
        {
            _line = Label.Get<UiTypedLine>() ?? Label.SceneObject.Add<UiTypedLine>();
            Label.ReadsTags = false;
            Label.WordWrap = false;
        }

        var text = ContentKind == UiContentKind.Password ? new string('•', Text.Length) : Text;
        Label.Text = text.Insert(_caret, _composed);
        _line.Show(this);
        if (Placeholder.Exists())
            Placeholder.Enabled = Label.Text == "";
    }
}
