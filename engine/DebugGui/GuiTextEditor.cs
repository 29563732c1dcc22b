using System;

namespace GameEngine;

/// <summary>The text of the focused field between two passes.</summary>
internal sealed class GuiTextEditor
{
    private string _text = "";
    private string? _edited;

    public string Shown => _text + (Clock.Real % 1 < 0.5 ? "|" : "");

    public void Begin(string text)
    {
        _text = text;
        _edited = null;
    }

    /// <summary>Adopts the caller's text, unless the user has typed since the last pass.</summary>
    public string Update(string text)
    {
        _text = _edited ?? text;
        _edited = null;
        return _text;
    }

    public void HandleKey(Key key)
    {
        if (key == Key.Backspace && _text.Length > 0)
            Set(_text[..^(_text.Length > 1 && char.IsLowSurrogate(_text[^1]) ? 2 : 1)]);
    }

    public void Add(string text) => Set(_text + string.Concat(Array.FindAll(text.ToCharArray(), static letter => !char.IsControl(letter))));

    private void Set(string text) => _text = _edited = text;
}
