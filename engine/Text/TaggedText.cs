using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>A text without its tags, and what the tags said about each character.</summary>
internal sealed class TaggedText
{
    /// <summary>Stands for an inline picture among the characters.</summary>
    public const char Picture = '\uFFFC';

    private readonly List<char> _characters = [];
    private readonly List<TextStyle> _styles = [];
    private readonly List<int> _styleOf = [];

    public int Length => _characters.Count;

    public ReadOnlySpan<char> Characters => CollectionsMarshal.AsSpan(_characters);

    public List<TextLink> Links { get; } = [];

    public TextStyle StyleOf(int character) => _styles[_styleOf[character]];

    public void Clear()
    {
        _characters.Clear();
        _styleOf.Clear();
        _styles.Clear();
        Links.Clear();
    }

    public void Add(char character, in TextStyle style)
    {
        if (_styles.Count == 0 || _styles[^1] != style)
            _styles.Add(style);
        _characters.Add(character);
        _styleOf.Add(_styles.Count - 1);
    }
}
