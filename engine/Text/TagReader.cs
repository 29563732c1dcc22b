using System;
using System.Collections.Generic;
using System.Globalization;

namespace GameEngine;

/// <summary>Parses a text's markup. Tags may close in any order, and incomplete tags are kept as text.</summary>
internal sealed class TagReader
{
    /// <summary>An invisible mark that follows a "&lt;" to keep it from opening a tag.</summary>
    public const char EscapeMark = '\u2060';

    private readonly List<Color> _colors = [];
    private readonly List<float> _sizes = [];
    private readonly List<float> _verticalOffsets = [];
    private readonly List<float> _indents = [];
    private readonly List<(string Id, int First, int Place)> _links = [];
    private bool _allBold;
    private int _bold;
    private int _underlined;
    private TaggedText _result = null!;
    private TextStyle _style;

    public void Read(ReadOnlySpan<char> text, bool tags, bool bold, TaggedText result)
    {
        Reset(bold, result);
        for (var i = 0; i < text.Length; i++)
        {
            if (tags && text[i] == '<')
            {
                if (ReadTag(text[i..]) is var length and > 0)
                {
                    i += length - 1;
                    continue;
                }

                if (i + 1 < text.Length && text[i + 1] == EscapeMark)
                {
                    result.Add('<', _style);
                    i++;
                    continue;
                }
            }

            result.Add(ThaiMarks.ToPlain(text[i]), _style);
        }

        while (_links.Count > 0)
            CloseLink();
    }

    private void Reset(bool bold, TaggedText result)
    {
        result.Clear();
        _result = result;
        _colors.Clear();
        _sizes.Clear();
        _verticalOffsets.Clear();
        _indents.Clear();
        _allBold = bold;
        _bold = 0;
        _underlined = 0;
        _style = TextStyle.Plain with { Bold = bold };
    }

    /// <summary>Reads the tag at the start of the text; returns its length, or 0 if there is none.</summary>
    private int ReadTag(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 2)
            return 0;
        var tag = text[1..end];
        if (tag[0] == '/')
            return Close(tag[1..]) ? end + 1 : 0;
        if (tag[0] == '#')
            return tag.Length is 7 or 9 && OpenColor(tag) ? end + 1 : 0;

        var equals = tag.IndexOf('=');
        if (equals < 0)
            return OpenPlain(tag) ? end + 1 : 0;
        var name = tag[..equals].TrimEnd();
        var value = tag[(equals + 1)..].Trim();
        if (Is(name, "link"))
            return OpenLink(text, equals + 2, end);
        return OpenWithValue(name, Unquoted(value)) ? end + 1 : 0;
    }

    private bool OpenPlain(ReadOnlySpan<char> name)
    {
        if (Is(name, "b"))
            _style = _style with { Bold = ++_bold > 0 };
        else if (Is(name, "u"))
            _style = _style with { Underlined = ++_underlined > 0 };
        else
            return false;
        return true;
    }

    private bool OpenWithValue(ReadOnlySpan<char> name, ReadOnlySpan<char> value)
    {
        if (Is(name, "color"))
            return OpenColor(value);
        if (Is(name, "sprite index"))
            return AddPicture(value);
        if (Is(name, "size"))
        {
            if (!value.EndsWith("%") || !TryReadNumber(value[..^1], out var percent) || percent <= 0)
                return false;
            _sizes.Add(percent / 100);
            _style = _style with { Size = percent / 100 };
            return true;
        }

        if (!TryReadEm(value, out var em))
            return false;
        if (Is(name, "voffset"))
        {
            _verticalOffsets.Add(em);
            _style = _style with { VerticalOffset = em };
            return true;
        }

        if (!Is(name, "indent"))
            return false;
        _indents.Add(em);
        _style = _style with { Indent = em };
        return true;
    }

    private bool OpenColor(ReadOnlySpan<char> value)
    {
        if (!TextColors.TryRead(value, out var color))
            return false;
        _colors.Add(color);
        _style = _style with { Color = color };
        return true;
    }

    private bool AddPicture(ReadOnlySpan<char> value)
    {
        if (!int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var index))
            return false;
        _result.Add(TaggedText.Picture, _style with { Picture = index });
        return true;
    }

    // A quoted id may hold anything, tags too.
    private int OpenLink(ReadOnlySpan<char> text, int valueAt, int end)
    {
        var value = text[valueAt..];
        var blanks = value.Length - value.TrimStart().Length;
        var id = text[valueAt..end].Trim();
        if (value[blanks..].StartsWith("\""))
        {
            var inner = value[(blanks + 1)..];
            var close = inner.IndexOf("\">");
            if (close >= 0)
            {
                id = inner[..close];
                end = valueAt + blanks + 1 + close + 1;
            }
        }

        // Links are counted in the order in which they open.
        _links.Add((id.ToString(), _result.Length, _result.Links.Count));
        _result.Links.Add(default);
        return end + 1;
    }

    private bool Close(ReadOnlySpan<char> name)
    {
        if (Is(name, "b"))
            _style = _style with { Bold = (_bold = Math.Max(_bold - 1, 0)) > 0 || _allBold };
        else if (Is(name, "u"))
            _style = _style with { Underlined = (_underlined = Math.Max(_underlined - 1, 0)) > 0 };
        else if (Is(name, "color"))
            _style = _style with { Color = Pop(_colors) ? _colors[^1] : null };
        else if (Is(name, "size"))
            _style = _style with { Size = Pop(_sizes) ? _sizes[^1] : 1 };
        else if (Is(name, "voffset"))
            _style = _style with { VerticalOffset = Pop(_verticalOffsets) ? _verticalOffsets[^1] : 0 };
        else if (Is(name, "indent"))
            _style = _style with { Indent = Pop(_indents) ? _indents[^1] : 0 };
        else if (!Is(name, "link"))
            return false;
        else if (_links.Count > 0)
            CloseLink();
        return true;
    }

    private void CloseLink()
    {
        var (id, first, index) = _links[^1];
        var length = _result.Length - first;
        _result.Links[index] = new TextLink(id, _result.Characters.Slice(first, length).ToString(), first, length);
        _links.RemoveAt(_links.Count - 1);
    }

    /// <summary>Takes the innermost value off; returns whether one is left.</summary>
    private static bool Pop<T>(List<T> values)
    {
        if (values.Count > 0)
            values.RemoveAt(values.Count - 1);
        return values.Count > 0;
    }

    private static bool Is(ReadOnlySpan<char> text, string name) => text.Equals(name, StringComparison.OrdinalIgnoreCase);

    private static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value) =>
        value.Length >= 2 && value[0] == '"' && value[^1] == '"' ? value[1..^1] : value;

    private static bool TryReadEm(ReadOnlySpan<char> value, out float em) =>
        TryReadNumber(value.EndsWith("em") ? value[..^2] : value, out em);

    private static bool TryReadNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint | NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
}
