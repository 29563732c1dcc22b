using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;

namespace WrenfoldTools.Speech;

/// <summary>Builds the model of the speech recogniser: an installed model, with the words of <c>speech/words.dic</c> added to its dictionary.</summary>
public sealed partial class SpeechStep : IContentStep
{
    internal const string WordsFile = "speech/words.dic";

    /// <summary>The installed model. It is no source, so after an update of its package only a higher <see cref="Version"/> rebuilds the asset.</summary>
    private const string Model = "/usr/share/pocketsphinx/model/en-us";

    public string Name => "speech";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == WordsFile ? file : null;

    public void Run(ContentContext context)
    {
        if (!Directory.Exists(Model))
            throw new ContentException($"the speech model \"{Model}\" is not installed");
        var fileList = new List<string>();
        foreach (var name in SphinxModelFiles.Names)
        {
            var bytes = name switch
            {
                SphinxModelFiles.Dictionary => WriteDictionary(context),
                "AcousticModel/feat.params" => WriteFeatureSettings(),
                // The recogniser expects the file, but needs no language model because it listens for given words only.
                "languagemodel.lm" => "\\data\\\n\\end\\\n"u8.ToArray(),
                _ => File.ReadAllBytes(Path.Combine(Model, name.Replace("AcousticModel", "en-us"))),
            };
            context.AddFile($"{SphinxModelFiles.Folder}/{name}", bytes);
            fileList.Add(SphinxModelFiles.Describe(name, new MemoryStream(bytes)));
        }

        context.Add(SphinxModelFiles.ListPath, nameof(TextAsset), Encoding.UTF8.GetBytes(string.Join('\n', fileList)));
    }

    /// <summary>Reads the phonemes of all words that the recogniser can understand. The words are in capitals.</summary>
    internal static IReadOnlyDictionary<string, string> ReadDictionary(ContentContext context)
    {
        var entries = new Dictionary<string, string>();
        foreach (var line in File.ReadLines(Path.Combine(Model, "cmudict-en-us.dict")))
        {
            if (line.IndexOf(' ') is > 0 and var space)
                entries[line[..space].ToUpperInvariant()] = line[(space + 1)..].Trim();
        }

        var phonemes = entries.Values.SelectMany(static spelling => spelling.Split(' ')).ToHashSet();
        foreach (var (number, cells) in TableLines.Read(context, WordsFile))
        {
            // The recogniser would reject every list with a word whose phonemes the model doesn't know.
            if (cells is not [var word, var spelling] || word != word.ToUpperInvariant() || word.Contains(' '))
                context.Problem(WordsFile, number, "", "a line needs a word in capitals, a tab and phonemes");
            else if (spelling.Split(' ').FirstOrDefault(phoneme => !phonemes.Contains(phoneme)) is { } unknown)
                context.Problem(WordsFile, number, word, $"the model knows no phoneme \"{unknown}\"");
            else if (!entries.TryAdd(word, spelling))
                context.Problem(WordsFile, number, word, "the dictionary has this word already");
        }

        return entries;
    }

    /// <summary>Makes the recogniser normalise each recording by the average of all recordings so far.</summary>
    /// <remarks>
    /// The model's default is the average of one recording. That suits long speech, but in a word such as "six" or "big" it is mostly the vowel itself,
    /// which is then lost. The average of all recordings adapts to the microphone and the child within a few words.
    /// </remarks>
    private static byte[] WriteFeatureSettings()
    {
        var features = File.ReadAllText(Path.Combine(Model, "en-us/feat.params"));
        return Encoding.UTF8.GetBytes(Normalisation().Replace(features, "-cmn live"));
    }

    /// <summary>Writes a line for each word, with a tab before its phonemes and spaces between them.</summary>
    private static byte[] WriteDictionary(ContentContext context)
    {
        var entries = ReadDictionary(context);
        var british = BritishEntries(entries);
        return Encoding.UTF8.GetBytes(string.Concat(entries.Concat(british).Select(static entry => $"{entry.Key}\t{entry.Value}\n")));
    }

    /// <summary>Returns the British pronunciations that the American dictionary lacks, as further entries such as "WATER(2)".</summary>
    private static IEnumerable<KeyValuePair<string, string>> BritishEntries(IReadOnlyDictionary<string, string> entries)
    {
        foreach (var word in entries.GroupBy(static entry => entry.Key.Split('(')[0], static entry => entry.Value))
        {
            var count = word.Count();
            foreach (var british in word.Select(BritishPronunciation.Of).Distinct().Except(word))
                yield return KeyValuePair.Create($"{word.Key}({++count})", british);
        }
    }

    [GeneratedRegex(@"-cmn \w+")]
    private static partial Regex Normalisation();
}
