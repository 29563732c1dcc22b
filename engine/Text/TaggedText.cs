using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The characters of a text without its tags, each with the style that the tags give it.</summary>
internal sealed class TaggedText
{
    /// <summary>The character that represents an inline picture.</summary>
    public const char Picture = '\uFFFC';

    private readonly List<char> _characters = [];
    private readonly List<TextStyle> _styles = [];
    private readonly List<int> _styleIndices = [];

    public int Length => _characters.Count;

    public ReadOnlySpan<char> Characters => CollectionsMarshal.AsSpan(_characters);

    public List<TextLink> Links { get; } = [];

    public TextStyle StyleOf(int character) => _styles[_styleIndices[character]];

    public void Clear()
    {
        _characters.Clear();
        _styleIndices.Clear();
        _styles.Clear();
        Links.Clear();
    }

    public void Add(char character, in TextStyle style)
    {
        if (_styles.Count == 0 || _styles[^1] != style)
            _styles.Add(style);
        _characters.Add(character);
        _styleIndices.Add(_styles.Count - 1);
    }
}
