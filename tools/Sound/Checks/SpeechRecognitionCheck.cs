using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Sound;

/// <summary>Checks whether the program's speech recogniser understands the speakers, with the words of other lines as alternatives.</summary>
public sealed partial class SpeechRecognitionCheck(SoundBuild build)
{
    /// <summary>The recognition accuracy from which a line counts as understood.</summary>
    private const float RequiredAccuracy = 0.6f;

    /// <summary>The minimum number of words among which the recogniser chooses. More words make it harder.</summary>
    private const int ChoiceCount = 16;

    /// <summary>The share of lines that must be understood.</summary>
    private const double RequiredShare = 0.95;

    /// <summary>The filter that selects the vocabulary of the curriculum, which the narrator speaks.</summary>
    private const string VocabularyFilter = "Narrator";

    /// <param name="filter">
    /// "Narrator" for the vocabulary, the folder of another voice for its clips, or a bank or text for events. "tutor" or nothing stands for the
    /// English lines of the tutor.
    /// </param>
    /// <returns>The exit code of the tool.</returns>
    public int Run(string filter)
    {
        if (filter == VocabularyFilter)
            return CheckVocabulary();
        var lines = SpeechClipStep.ReadLines(SoundSources.In("content"))
            .Where(line => line.Path.Contains($"/VoiceOver/{filter}/", StringComparison.Ordinal))
            .Select(static line => new Utterance(line.Speaker, line.Text)).ToArray();
        if (lines.Length == 0)
            lines = [.. build.FindAll(filter is "tutor" or "" ? "vo/Activities/Localisation/English" : filter).SelectMany(build.UtterancesOf).Distinct()];
        if (lines.Length == 0)
            throw new ArgumentException("Nobody speaks there.");

        var clips = Workers.Map(lines, line => SimulatedRecording.Create(build.Say(line)));
        using var host = new SpeechRecognitionHost();
        host.Load();
        return Check(lines, clips);
    }

    /// <summary>Checks the words of the curriculum as they are in the content pack, in both varieties of English.</summary>
    private static int CheckVocabulary()
    {
        var pack = BuiltContent.RequirePack();
        // The words to choose from should be of the same level, as they are in the games.
        var words = WordCatalog.Read(ContentContext.OfProject).OrderBy(static word => word.Level, StringComparer.Ordinal).ToArray();
        using var host = new SpeechRecognitionHost();
        host.Load();
        ContentPack.Mount(pack);
        var exitCode = 0;
        foreach (var culture in Cultures.All)
        {
            var lines = Array.ConvertAll(words, word => new Utterance("narrator", word.In(culture), culture));
            var clips = Array.ConvertAll(words, word => LoadWord(culture, word.Word));
            exitCode = Math.Max(exitCode, Check(lines, clips));
        }

        return exitCode;
    }

    private static AudioClip LoadWord(string culture, string word) =>
        SimulatedRecording.Create(ContentPack.LoadOrPlaceholder<AudioClip>(VoiceBuilder.PathOf(VocabularyFilter, culture, word)));

    private static int Check(Utterance[] lines, AudioClip[] clips)
    {
        var understood = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var results = Recognition.Process(clips[i], ChoicesFor(lines, i));
            if (Recognition.GetSpeakingAccuracy(ToWords(lines[i].Text), results) >= RequiredAccuracy)
                understood++;
            else
                Console.WriteLine($"{lines[i].Voice}: {lines[i].Text}   <- heard \"{string.Join(' ', results!.Select(static word => word.Word))}\"");
        }

        Console.WriteLine($"{understood} of {lines.Length} lines understood.");
        return understood >= lines.Length * RequiredShare ? 0 : 1;
    }

    /// <summary>The words of a line and of the lines after it.</summary>
    private static HashSet<string> ChoicesFor(Utterance[] lines, int index)
    {
        var words = new HashSet<string>();
        for (var next = index; words.Count < ChoiceCount && next < index + lines.Length; next++)
            words.UnionWith(ToWords(lines[next % lines.Length].Text).Split(' ').Where(Recognition.IsValidWord));
        return words;
    }

    /// <summary>Converts a text to the spelling of the recogniser's dictionary.</summary>
    private static string ToWords(string text) =>
        Blanks().Replace(Punctuation().Replace(text.ToLowerInvariant().Replace('’', '\''), " "), " ").Trim();

    [GeneratedRegex("[^a-z' ]")]
    private static partial Regex Punctuation();

    [GeneratedRegex(" +")]
    private static partial Regex Blanks();
}
