using System;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using System.Text;

namespace GameEngine;

/// <summary>A text field with one line, which the user can edit.</summary>
public sealed class UiInputField : UiControl, ISelect, IDrag, IPointerClick
{
    private string _text = "";
    private int _caret;

    /// <summary>The other end of the selection; equal to the caret if nothing is selected.</summary>
    private int _anchor;

    // The text that an input method is still composing, which is shown at the caret.
    private string _composed = "";
    private UiInputFieldView? _view;

    /// <summary>Raised with the new text after every actual change, including one from code.</summary>
    public event Action<string>? Changed;

    public event Action? GainedFocus;

    public event Action? LostFocus;

    [AllowNull]
    public string Text
    {
        get => _text;
        set
        {
            value = RemoveControlCharacters(value ?? "");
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

    /// <summary>Whether the field has the keyboard focus.</summary>
    public bool Focused { get; private set; }

    /// <summary>Whether an input method is composing characters, which are not part of the text yet.</summary>
    public bool IsComposing => _composed.Length > 0;

    /// <summary>Receives the text, the index and the typed character, and returns the character to insert, or '\0' to reject it.</summary>
    public Func<string, int, char, char>? Validator { get; set; }

    /// <summary>The maximum number of characters that the user can enter; 0 for that of every text, <see cref="RichText.MaxTextLength"/>.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Whether the press that focuses the field selects all text. Otherwise it places the caret.</summary>
    public bool SelectsAllOnFirstPress { get; set; }

    public UiContentKind ContentKind
    {
        get;
        set
        {
            field = value;
            ShowText();
        }
    }

    /// <summary>The element that shows the text. By default one on or below this object, except the placeholder and texts in buttons, or a new one.</summary>
    public UiText? Label
    {
        get;
        set
        {
            field = value;
            _view = null;
            ShowText();
        }
    }

    /// <summary>The graphic that is shown while the text is empty.</summary>
    public UiGraphic? Placeholder
    {
        get;
        set
        {
            field = value;
            ShowText();
        }
    }

    /// <summary>The caret's index in the label's text, which includes the composed characters.</summary>
    internal int ShownCaret => _caret + _composed.Length;

    /// <summary>The range of the label's text that is highlighted: the composed characters, or else the selection.</summary>
    internal (int From, int To) HighlightedRange => _composed.Length > 0 ? (_caret, ShownCaret) : Selection;

    /// <summary>The text's area on the screen, for positioning an input method's window.</summary>
    internal Rect? ScreenArea => _view?.ScreenArea;

    private (int From, int To) Selection => _caret < _anchor ? (_caret, _anchor) : (_anchor, _caret);

    /// <summary>Gives the field the keyboard focus, and selects all of its text.</summary>
    public void Activate()
    {
        if (Focused || !IsLive || !Interactable)
            return;
        InterfaceModule.Current.FocusedField?.Deactivate();
        InterfaceModule.Current.FocusedField = this;
        Focused = true;
        _anchor = 0;
        _caret = Text.Length;
        ShowText();
        // A press elsewhere deselects the object, which then ends the editing.
        Select();
        SafeEvents.Raise(GainedFocus, this);
    }

    /// <summary>Takes the keyboard focus away. The object stays selected.</summary>
    public void Deactivate()
    {
        if (!Focused)
            return;
        InterfaceModule.Current.FocusedField = null;
        Focused = false;
        _composed = "";
        ShowText();
        SafeEvents.Raise(LostFocus, this);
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
            PlaceCaret(pointer, Keyboard.IsHeld(Key.LeftShift) || Keyboard.IsHeld(Key.RightShift));
    }

    /// <summary>Gives the field the keyboard focus. A press has already done this, but a click can also come from code.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            Activate();
    }

    public void OnDragBegin(PointerEvent pointer)
    {
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            PlaceCaret(pointer, selects: true);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    internal void Step() => _view?.Step();

    /// <summary>Handles a key press or entered text while the field has the focus.</summary>
    internal void HandleInput(in InputEvent inputEvent)
    {
        switch (inputEvent.Kind)
        {
            case InputKind.Text:
                _composed = "";
                Insert(inputEvent.Text);
                break;
            case InputKind.Composition:
                if (_caret != _anchor && inputEvent.Text != "")
                    Replace(Selection.From, Selection.To, "");
                _composed = inputEvent.Text;
                ShowText();
                break;
            // During composition, the input method handles the keys.
            case InputKind.KeyDown or InputKind.KeyRepeat when !IsComposing:
                HandleKeyPress(inputEvent.Key, inputEvent.Modifiers);
                if (inputEvent.Text != "")
                    Insert(inputEvent.Text);
                break;
        }
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        ShowText();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        Deactivate();
    }

    private static string RemoveControlCharacters(string text) =>
        text.Any(char.IsControl) ? string.Concat(text.Where(static character => !char.IsControl(character))) : text;

    private void HandleKeyPress(Key key, KeyModifiers modifiers)
    {
        var selects = modifiers.HasFlag(KeyModifiers.Shift);
        var command = modifiers.HasFlag(KeyModifiers.Command);
        var leavesSelection = _caret != _anchor && !selects && !command;
        switch (key)
        {
            case Key.Return or Key.KeypadEnter:
                Deactivate();
                break;
            case Key.Left:
                var previous = command ? CaretPositions.PreviousWord(Text, _caret) : CaretPositions.Previous(Text, _caret);
                MoveTo(leavesSelection ? Selection.From : previous, selects);
                break;
            case Key.Right:
                var next = command ? CaretPositions.NextWord(Text, _caret) : CaretPositions.Next(Text, _caret);
                MoveTo(leavesSelection ? Selection.To : next, selects);
                break;
            case Key.Home or Key.Up:
                MoveTo(0, selects);
                break;
            case Key.End or Key.Down:
                MoveTo(Text.Length, selects);
                break;
            case Key.Backspace:
                Erase(command ? CaretPositions.PreviousWord(Text, _caret) : CaretPositions.PreviousCharacter(Text, _caret));
                break;
            case Key.Delete:
                Erase(command ? CaretPositions.NextWord(Text, _caret) : CaretPositions.Next(Text, _caret));
                break;
            case Key.A when command:
                _anchor = 0;
                MoveTo(Text.Length, selects: true);
                break;
            case Key.C when command:
                TryCopy();
                break;
            case Key.X when command:
                if (TryCopy())
                    Replace(Selection.From, Selection.To, "");
                break;
            case Key.V when command:
                Insert(Application.Clipboard);
                break;
        }
    }

    private bool TryCopy()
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
        ShowText();
    }

    /// <summary>Deletes the selection, or else the text between the caret and a position.</summary>
    private void Erase(int position)
    {
        var (from, to) = Selection;
        if (from == to)
        {
            from = Math.Min(position, _caret);
            to = Math.Max(position, _caret);
        }

        Replace(from, to, "");
    }

    /// <summary>Replaces the selection by the accepted characters of a text.</summary>
    private void Insert(string entered)
    {
        var (from, to) = Selection;
        var text = new StringBuilder(Text).Remove(from, to - from);
        var limit = CharacterLimit > 0 ? CharacterLimit : RichText.MaxTextLength;
        var at = from;
        for (int i = 0, length; i < entered.Length && text.Length < limit; i += length)
        {
            length = char.IsSurrogatePair(entered, i) ? 2 : 1;
            var character = Allows(entered[i]) ? Validator?.Invoke(text.ToString(), at, entered[i]) ?? entered[i] : '\0';
            if (character == '\0' || text.Length + length > limit)
                continue;
            text.Insert(at, length == 1 ? character.ToString() : entered.Substring(i, length));
            at += length;
        }

        // Rejected input must not delete the selection.
        if (at > from)
            Replace(from, to, text.ToString(from, at - from));
        else
            ShowText();
    }

    private bool Allows(char character) => ContentKind switch
    {
        UiContentKind.Digits => char.IsAsciiDigit(character),
        UiContentKind.Email => !char.IsControl(character) && !char.IsWhiteSpace(character),
        _ => !char.IsControl(character),
    };

    private void Replace(int from, int to, string replacement) =>
        Set(string.Concat(Text.AsSpan(0, from), replacement, Text.AsSpan(to)), from + replacement.Length);

    private void Set(string text, int caret)
    {
        var hasChanged = _text != text;
        _text = text;
        _caret = caret;
        _anchor = caret;
        ShowText();
        if (hasChanged)
            SafeEvents.Raise(Changed, text, this);
    }

    /// <summary>Returns the caret's index in a replacement text, keeping it before the same characters if possible.</summary>
    private int CaretIn(string text)
    {
        var textAfterCaret = _text.AsSpan(_caret);
        return text.AsSpan().EndsWith(textAfterCaret) ? text.Length - textAfterCaret.Length : Math.Min(_caret, text.Length);
    }

    private void PlaceCaret(PointerEvent pointer, bool selects)
    {
        if (Focused && _view?.CaretNearestTo(pointer.Position, pointer.Camera) is { } caret)
            MoveTo(Math.Min(caret, Text.Length), selects);
    }

    private void ShowText()
    {
        if (!Label.Exists())
        {
            // The setter calls this method again, which then shows the text.
            if (!IsDestroyed && (Text != "" || Focused))
                Label = ControlParts.FindOrAddText(this, except: Placeholder);
            return;
        }

        _view ??= AttachView(Label);
        var text = ContentKind == UiContentKind.Password ? new string('•', Text.Length) : Text;
        Label.Text = text.Insert(_caret, _composed);
        _view.Update(this);
        if (Placeholder.Exists())
            Placeholder.Enabled = Label.Text == "";
    }

    private static UiInputFieldView AttachView(UiText label)
    {
        label.ReadsTags = false;
        label.WordWrap = false;
        return label.Get<UiInputFieldView>() ?? label.SceneObject.Add<UiInputFieldView>();
    }
}
