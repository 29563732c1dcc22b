using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Caches the layout of plain texts for callers that draw the same text in every frame.</summary>
internal sealed class TextCache
{
    private const int NewEntriesBeforeClean = 256;

    /// <summary>A text is removed if it was not used in this number of rounds, each with as many calls as there are texts.</summary>
    private const int KeptRounds = 2;

    private readonly Dictionary<PlainText, Entry> _entries = [];
    private readonly List<PlainText> _unused = [];
    private int _cleanAtCount = NewEntriesBeforeClean;
    private int _calls;

    /// <summary>Returns the size of a text that is not wrapped.</summary>
    public Vector2 Measure(string text, float size) => Find(new PlainText(text, size, Vector2.Zero, UiAlignment.UpperLeft, Wraps: false)).Block.Extent;

    /// <summary>Adds the triangles of a text, with y pointing up.</summary>
    /// <param name="triangles">The list to which they are added.</param>
    /// <param name="text">The text.</param>
    /// <param name="position">The lower left corner of the rectangle in which the text is aligned.</param>
    /// <param name="color">The colour of the text.</param>
    public void Add(List<UiVertex> triangles, PlainText text, Vector2 position, Color color)
    {
        var entry = Find(text);
        var first = triangles.Count;
        entry.Mesh.Recolour(entry.Block, color);
        entry.Mesh.AddTo(triangles, int.MaxValue, FontLibrary.Default.Material);
        for (var i = first; i < triangles.Count; i++)
        {
            var vertex = triangles[i];
            vertex.Position += new Vector3(position, 0);
            triangles[i] = vertex;
        }
    }

    private Entry Find(PlainText key)
    {
        _calls++;
        if (!_entries.TryGetValue(key, out var entry))
        {
            if (_entries.Count >= _cleanAtCount)
                Clean();
            entry = new Entry(key);
            _entries.Add(key, entry);
        }

        entry.LastCall = _calls;
        return entry;
    }

    /// <summary>Removes the texts that have not been used in the last <see cref="KeptRounds"/> rounds.</summary>
    private void Clean()
    {
        foreach (var (key, entry) in _entries)
        {
            if (entry.LastCall < _calls - KeptRounds * _entries.Count)
                _unused.Add(key);
        }

        foreach (var key in _unused)
            _entries.Remove(key);
        _unused.Clear();
        _cleanAtCount = _entries.Count + NewEntriesBeforeClean;
    }

    private sealed class Entry
    {
        public Entry(PlainText text)
        {
            Block.Read(text.Characters, FontLibrary.Default, tags: false, bold: false, kerning: true);
            Block.Arrange(new TextSettings(
                new Rect(Vector2.Zero, text.Room), Margin: Vector4.Zero, text.Alignment, text.Wraps, LineSpacing: 0, ParagraphSpacing: 0, Unit: 1,
                text.Size, AutoSize: false, MinSize: text.Size, MaxSize: text.Size));
            Mesh.Build(Block, Color.White, extraPadding: false);
        }

        public TextBlock Block { get; } = new();

        public TextMesh Mesh { get; } = new();

        public int LastCall { get; set; }
    }
}
