using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using System.Numerics;
using System.Text;
using Tech.General;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>The pronunciation dictionary. Each line of its file has a word, a tab and the phonemes; READ(2) is an alternative pronunciation of READ.</summary>
/// <remarks>The file is kept as raw bytes with an index, because more than 170,000 entries as objects would cause long garbage collection pauses.</remarks>
internal sealed class SphinxDictionary : IReadOnlyDictionary<string, List<string>>
{
    private readonly byte[] _text;

    /// <summary>An open-addressing hash table of line offsets plus one; 0 marks a free slot.</summary>
    /// <remarks>Its keys are the words as in the file, in capitals, but without their pronunciation numbers.</remarks>
    private readonly int[] _lines;

    private Dictionary<string, List<SpokenWord>>? _homonyms;

    /// <param name="text">The file, with its words in capitals.</param>
    public SphinxDictionary(byte[] text)
    {
        _text = text;
        var lineCount = text.AsSpan().Count((byte)'\n') + 1;
        // A third of the slots or more stays free, so that searches are short.
        _lines = new int[BitOperations.RoundUpToPowerOf2((uint)(lineCount + lineCount / 2 + 1))];
        var invalidLines = new List<string>();
        for (var start = 0; start < text.Length;)
        {
            var line = LineAt(start);
            if (line.Contains((byte)'\t'))
                Add(start);
            else
                invalidLines.Add(Encoding.UTF8.GetString(line));
            start += line.Length + 1;
        }

        if (invalidLines.Count > 0)
            Log.Error($"[Speech] {invalidLines.Count} lines of the dictionary have no tab, the first is \"{invalidLines[0]}\"");
    }

    /// <summary>The homophones of each cleaned word, computed on first use. Not used at present.</summary>
    public IReadOnlyDictionary<string, List<SpokenWord>> Homonyms => _homonyms ??= FindHomonyms();

    public int Count { get; private set; }

    public IEnumerable<string> Keys => Entries().Select(static entry => CleanWord(entry.Word)).Distinct();

    public IEnumerable<List<string>> Values => Keys.Select(word => this[word]);

    public List<string> this[string key] =>
        TryGetValue(key, out var pronunciations) ? pronunciations : throw new KeyNotFoundException($"The dictionary lacks \"{key}\".");

    /// <summary>Returns a word in lower case, without its pronunciation number.</summary>
    public static string CleanWord(string word)
    {
        var number = word.IndexOf('(');
        return (number < 0 ? word : word[..number]).ToLowerInvariant();
    }

    /// <summary>Returns all entries of a word in the order and spelling of the file.</summary>
    public List<(string Word, string Phonemes)> EntriesOf(string word)
    {
        var entries = new List<(string, string)>();
        var clean = Encoding.UTF8.GetBytes(CleanWord(word).ToUpperInvariant());
        for (var slot = SlotOf(clean); _lines[slot] != 0; slot = NextSlot(slot))
        {
            if (CleanWordAt(_lines[slot] - 1).SequenceEqual(clean))
                entries.Add(EntryAt(_lines[slot] - 1));
        }

        return entries;
    }

    public bool ContainsKey(string key) => TryGetValue(key, out _);

    public bool TryGetValue(string key, [MaybeNullWhen(false)] out List<string> value)
    {
        value = key == CleanWord(key) ? EntriesOf(key).ConvertAll(static entry => entry.Phonemes) : [];
        return value.Count > 0;
    }

    public IEnumerator<KeyValuePair<string, List<string>>> GetEnumerator() => Keys.Select(word => KeyValuePair.Create(word, this[word])).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private ReadOnlySpan<byte> LineAt(int start)
    {
        var rest = _text.AsSpan(start);
        var end = rest.IndexOf((byte)'\n');
        return end < 0 ? rest : rest[..end];
    }

    private ReadOnlySpan<byte> CleanWordAt(int start) => _text.AsSpan(start, _text.AsSpan(start).IndexOfAny((byte)'\t', (byte)'('));

    private (string Word, string Phonemes) EntryAt(int start)
    {
        var line = Encoding.UTF8.GetString(LineAt(start));
        var tab = line.IndexOf('\t');
        return (line[..tab], line[(tab + 1)..]);
    }

    private IEnumerable<(string Word, string Phonemes)> Entries() =>
        _lines.Where(static line => line != 0).Order().Select(line => EntryAt(line - 1));

    private void Add(int start)
    {
        var word = CleanWordAt(start);
        var isNew = true;
        var slot = SlotOf(word);
        for (; _lines[slot] != 0; slot = NextSlot(slot))
            isNew &= !CleanWordAt(_lines[slot] - 1).SequenceEqual(word);
        _lines[slot] = start + 1;
        if (isNew)
            Count++;
    }

    /// <summary>Returns the first slot for a word.</summary>
    private int SlotOf(ReadOnlySpan<byte> word)
    {
        var hash = new HashCode();
        hash.AddBytes(word);
        return hash.ToHashCode() & (_lines.Length - 1);
    }

    private int NextSlot(int slot) => (slot + 1) & (_lines.Length - 1);

    private Dictionary<string, List<SpokenWord>> FindHomonyms()
    {
        var homonyms = new Dictionary<string, List<SpokenWord>>();
        var wordsByPhonemes = Entries().ToLookup(static entry => entry.Phonemes, static entry => entry.Word);
        foreach (var (word, phonemes) in Entries())
        {
            var clean = CleanWord(word);
            foreach (var other in wordsByPhonemes[phonemes])
            {
                if (other == word)
                    continue;
                if (!homonyms.TryGetValue(clean, out var list))
                {
                    list = [];
                    homonyms[clean] = list;
                }

                list.Add(new SpokenWord(clean, other, phonemes));
            }
        }

        return homonyms;
    }
}
