/*
 * Turns marked-up text into a TaggedText: the characters left once the tags are taken out, each
 * stored with the style in force at that point. Read scans from left to right. At a '<', ReadTag
 * tries to consume a tag, and a result of 0 leaves the '<' to the loop as ordinary text. Accepted
 * tags change the running style or the links, except for pictures, which add a character.
 * TextBlock shares one reader between its instances, so Reset has to drop the state of the
 * previous text before scanning starts.
 */
using System;
using System.Collections.Generic;
using System.Globalization;

namespace GameEngine;

/// <summary>Parses a text's markup. Tags may be closed in any order. Incomplete, unknown and invalid tags are kept as text.</summary>
internal sealed class TagReader
{
    /// <summary>An invisible mark that follows a "&lt;" to keep it from opening a tag.</summary>
    public const char EscapeMark = '\u2060';

    /// <summary>
    /// Open values are kept per kind, innermost last, which lets tags close in any order: in
    /// "&lt;b&gt;&lt;size=50%&gt;x&lt;/b&gt;y&lt;/size&gt;", y is no longer bold but still half
    /// size.
    /// </summary>
    private readonly List<Color?> _colors = [];
    private readonly List<float> _sizes = [];
    private readonly List<float> _verticalOffsets = [];
    private readonly List<float> _indents = [];
    /// <summary>
    /// Links still open: the id, the index of the first character, and the slot reserved in the
    /// result's Links.
    /// </summary>
    private readonly List<(string Id, int First, int Index)> _links = [];
    private bool _allBold;
    private int _boldDepth;
    private int _underlineDepth;
    private TaggedText _result = null!;
    /// <summary>
    /// The style for the next character. It mirrors the innermost open values, so it must be
    /// updated with each change to a list or counter.
    /// </summary>
    private TextStyle _style;

    /// <param name="text">The text with its markup.</param>
    /// <param name="tags">Whether markup is parsed.</param>
    /// <param name="bold">Whether the whole text is bold.</param>
    /// <param name="result">Receives the characters and their styles.</param>
    public void Read(ReadOnlySpan<char> text, bool tags, bool bold, TaggedText result)
    {
        Reset(bold, result);
        for (var i = 0; i < text.Length; i++)
        {
            if (tags && text[i] == '<')
            {
                var tagLength = ReadTag(text[i..]);
                if (tagLength > 0)
                {
                    // The loop's own increment skips the last character of the tag: for "<b>", i
                    // moves by 2 here and by 1 there.
                    i += tagLength - 1;
                    continue;
                }

                // ReadTag refuses such a tag because the mark makes its name unknown. The mark is
                // dropped here, so it takes up no character index.
                if (i + 1 < text.Length && text[i + 1] == EscapeMark)
                {
                    result.Add('<', _style);
                    i++;
                    continue;
                }
            }

            result.Add(ThaiMarks.ToPlain(text[i]), _style);
        }

        // Links without a closing tag run to the end of the text. Until CloseLink fills them,
        // their slots hold only placeholders.
        while (_links.Count > 0)
            CloseLink();
    }

    /// <summary>
    /// Open links need no clearing here, because Read closes them all before it returns.
    /// </summary>
    private void Reset(bool bold, TaggedText result)
    {
        result.Clear();
        _result = result;
        _colors.Clear();
        _sizes.Clear();
        _verticalOffsets.Clear();
        _indents.Clear();
        _allBold = bold;
        _boldDepth = 0;
        _underlineDepth = 0;
        _style = TextStyle.Plain with { Bold = bold };
    }

    /// <summary>Reads the tag at the start of a text, and returns its length, or 0 if there is none.</summary>
    private int ReadTag(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        // Covers both a missing '>' (-1) and "<>" (1), so the tag has a first character to test
        // below.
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
        // A link gets the whole text, because a quoted id may run past the first '>'. The position
        // of '=' was counted without the '<', so 2 is added to reach the id: in "<link=a>", 4
        // becomes 6.
        if (Is(name, "link"))
            return OpenLink(text, equals + 2, end);
        return OpenWithValue(name, Unquoted(value)) ? end + 1 : 0;
    }

    private bool OpenPlain(ReadOnlySpan<char> name)
    {
        if (Is(name, "b"))
        {
            _boldDepth++;
            _style = _style with { Bold = true };
            return true;
        }

        if (!Is(name, "u"))
            return false;
        _underlineDepth++;
        _style = _style with { Underlined = true };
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
            // The percentage refers to the text's own size, not to an enclosing tag: 50% inside
            // 50% gives 0.5, not 0.25.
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
        // The index goes into a copy of the style, so the characters that follow do not become
        // pictures.
        _result.Add(TaggedText.Picture, _style with { Picture = index });
        return true;
    }

    /// <summary>Reads the id of a link, and returns the length of its tag. A quoted id ends only at <c>"&gt;</c>, so it may contain tags.</summary>
    private int OpenLink(ReadOnlySpan<char> text, int idStart, int end)
    {
        var id = text[idStart..end].Trim();
        var value = text[idStart..].TrimStart();
        var quotedLength = value.StartsWith("\"") ? value[1..].IndexOf("\">") : -1;
        if (quotedLength >= 0)
        {
            id = value.Slice(1, quotedLength);
            // The difference in length is where the value starts. In '<link="a">' that is 6, and
            // adding 1 + 2 gives 9, the index of the closing '>'.
            end = text.Length - value.Length + quotedLength + 2;
        }

        // Reserve the link's index now, because links are numbered in the order in which they open.
        _links.Add((id.ToString(), _result.Length, _result.Links.Count));
        _result.Links.Add(default);
        return end + 1;
    }

    /// <summary>
    /// A known name succeeds even if nothing is open, so a stray closing tag vanishes instead of
    /// being shown.
    /// </summary>
    private bool Close(ReadOnlySpan<char> name)
    {
        if (Is(name, "b"))
        {
            // Stopping at 0 keeps a stray "</b>" from cancelling a later tag: in
            // "</b><b>x<b>y</b>z", z stays bold.
            _boldDepth = Math.Max(_boldDepth - 1, 0);
            _style = _style with { Bold = _allBold || _boldDepth > 0 };
        }
        else if (Is(name, "u"))
        {
            _underlineDepth = Math.Max(_underlineDepth - 1, 0);
            _style = _style with { Underlined = _underlineDepth > 0 };
        }
        else if (Is(name, "color"))
        {
            _style = _style with { Color = RemoveInnermost(_colors, null) };
        }
        else if (Is(name, "size"))
        {
            _style = _style with { Size = RemoveInnermost(_sizes, 1) };
        }
        else if (Is(name, "voffset"))
        {
            _style = _style with { VerticalOffset = RemoveInnermost(_verticalOffsets, 0) };
        }
        else if (Is(name, "indent"))
        {
            _style = _style with { Indent = RemoveInnermost(_indents, 0) };
        }
        else if (Is(name, "link"))
        {
            if (_links.Count > 0)
                CloseLink();
        }
        else
        {
            return false;
        }

        return true;
    }

    private void CloseLink()
    {
        var (id, first, index) = _links[^1];
        var length = _result.Length - first;
        // Filling the reserved slot keeps the opening order, although inner links close first.
        _result.Links[index] = new TextLink(id, _result.Characters.Slice(first, length).ToString(), first, length);
        _links.RemoveAt(_links.Count - 1);
    }

    /// <summary>Removes the value of the innermost tag, and returns that of the tag around it, or the default outside all tags.</summary>
    private static T RemoveInnermost<T>(List<T> values, T defaultValue)
    {
        if (values.Count > 0)
            values.RemoveAt(values.Count - 1);
        return values.Count > 0 ? values[^1] : defaultValue;
    }

    /// <summary>
    /// An ordinal comparison does not ignore invisible characters, which the escape mark relies on.
    /// </summary>
    private static bool Is(ReadOnlySpan<char> text, string name) => text.Equals(name, StringComparison.OrdinalIgnoreCase);

    private static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value) =>
        value.Length >= 2 && value[0] == '"' && value[^1] == '"' ? value[1..^1] : value;

    private static bool TryReadEm(ReadOnlySpan<char> value, out float em) =>
        TryReadNumber(value.EndsWith("em") ? value[..^2] : value, out em);

    /// <summary>
    /// The invariant culture makes "0.5" read alike on all systems. Spaces, exponents and group
    /// separators are refused.
    /// </summary>
    private static bool TryReadNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint | NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
}
