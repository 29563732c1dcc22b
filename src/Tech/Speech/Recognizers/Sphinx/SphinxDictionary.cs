using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>How words are said. Each line of the file has a word, a tab and the phonemes; READ(2) is another way to say READ.</summary>
internal sealed class SphinxDictionary
{
    private readonly Dictionary<string, string> _wordToPhonemes = [];
    private readonly Dictionary<string, List<string>> _pronunciations = [];
    private Dictionary<string, List<SpokenWord>>? _homonyms;

    public SphinxDictionary(IEnumerable<string> lines)
    {
        var faults = new List<string>();
        foreach (var line in lines)
        {
            var tab = line.IndexOf('\t');
            if (tab < 0)
                faults.Add(line);
            else
                Add(line[..tab], line[(tab + 1)..]);
        }

        if (faults.Count > 0)
            Log.Error($"[Speech] {faults.Count} lines of the dictionary have no tab, the first is \"{faults[0]}\"");
    }

    /// <summary>By the word as the file writes it.</summary>
    public IReadOnlyDictionary<string, string> WordToPhonemes => _wordToPhonemes;

    /// <summary>By the cleaned word.</summary>
    public IReadOnlyDictionary<string, List<string>> Pronunciations => _pronunciations;

    /// <summary>By the cleaned word. Few ask for them, so they are looked for at the first time.</summary>
    public IReadOnlyDictionary<string, List<SpokenWord>> Homonyms => _homonyms ??= FindHomonyms();

    /// <summary>In small letters and without the number of the pronunciation.</summary>
    public static string CleanWord(string word)
    {
        var number = word.IndexOf('(');
        return (number < 0 ? word : word[..number]).ToLowerInvariant();
    }

    private void Add(string word, string phonemes)
    {
        var clean = CleanWord(word);
        if (!_pronunciations.TryGetValue(clean, out var spellings))
            _pronunciations[clean] = spellings = new List<string>(1);
        spellings.Add(phonemes);
        _wordToPhonemes[word] = phonemes;
    }

    private Dictionary<string, List<SpokenWord>> FindHomonyms()
    {
        var homonyms = new Dictionary<string, List<SpokenWord>>();
        var alike = _wordToPhonemes.ToLookup(static entry => entry.Value, static entry => entry.Key);
        foreach (var (word, phonemes) in _wordToPhonemes)
        {
            var clean = CleanWord(word);
            foreach (var other in alike[phonemes])
            {
                if (other == word)
                    continue;
                if (!homonyms.TryGetValue(clean, out var list))
                    homonyms[clean] = list = [];
                list.Add(new SpokenWord(clean, other, phonemes));
            }
        }

        return homonyms;
    }
}
