using System;

namespace GameEngine;

/// <summary>Edits the text of the focused text field.</summary>
internal sealed class GuiTextEditor
{
    private string _text = "";
    private string? _editedText;

    /// <summary>The text with a blinking caret at its end.</summary>
    public string TextWithCaret => _text + (Clock.Real % 1 < 0.5 ? "|" : "");

    public void Begin(string text)
    {
        _text = text;
        _editedText = null;
    }

    /// <summary>Returns the edited text, or the caller's text if the user has not typed since the last pass.</summary>
    public string Update(string text)
    {
        _text = _editedText ?? text;
        _editedText = null;
        return _text;
    }

    public void HandleKey(Key key)
    {
        if (key != Key.Backspace || _text.Length == 0)
            return;
        var lastLength = _text.Length > 1 && char.IsLowSurrogate(_text[^1]) ? 2 : 1;
        Set(_text[..^lastLength]);
    }

    public void Add(string text)
    {
        var printable = Array.FindAll(text.ToCharArray(), static character => !char.IsControl(character));
        Set(_text + string.Concat(printable));
    }

    private void Set(string text)
    {
        _text = text;
        _editedText = text;
    }
}
