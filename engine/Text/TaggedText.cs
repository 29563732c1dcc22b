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
    private readonly List<int> _styleOf = [];

    public int Length => _characters.Count;

    public ReadOnlySpan<char> Characters => CollectionsMarshal.AsSpan(_characters);

    public List<TextStyle> Styles { get; } = [];

    public List<TextLink> Links { get; } = [];

    /// <summary>The place of a character's style in <see cref="Styles"/>.</summary>
    public int StyleNumber(int character) => _styleOf[character];

    public TextStyle StyleOf(int character) => Styles[_styleOf[character]];

    public void Clear()
    {
        _characters.Clear();
        _styleOf.Clear();
        Styles.Clear();
        Links.Clear();
    }

    public void Add(char character, in TextStyle style)
    {
        if (Styles.Count == 0 || Styles[^1] != style)
            Styles.Add(style);
        _characters.Add(character);
        _styleOf.Add(Styles.Count - 1);
    }
}
