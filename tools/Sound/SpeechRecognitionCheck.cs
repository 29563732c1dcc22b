using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.Speech;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Sound;

/// <summary>Lets the program's recogniser listen to spoken sounds, each with the words of the next ones as decoys.</summary>
public sealed partial class SpeechRecognitionCheck(SoundBuild build)
{
    /// <summary>The share of a line's sounds that must be right.</summary>
    private const float Understood = 0.6f;

    /// <summary>The recogniser chooses from so many words or a few more: the more there are, the harder it gets.</summary>
    private const int Choices = 16;

    /// <summary>The share of all lines that must be understood.</summary>
    private const double Goal = 0.95;

    /// <summary>The narrator says the words of the curriculum.</summary>
    private const string TaughtWords = "Narrator";

    private const string Pack = "build/content/content.pack";

    public int Run(string filter)
    {
        if (filter == TaughtWords)
            return HearTaughtWords();
        // The name of another voice means its clips.
        var clips = SpeechClipStep.Lines(SoundSources.In("content")).Where(line => line.Path.Contains($"/VoiceOver/{filter}/", StringComparison.Ordinal));
        var lines = clips.Select(static line => (line.Speaker, line.Text)).ToArray();
        if (lines.Length == 0)
            lines = Events(filter);
        if (lines.Length == 0)
            throw new ArgumentException("Nobody speaks there.");
        return Hear(lines);
    }

    private (string Speaker, string Text)[] Events(string filter) =>
    [
        .. build.FindAll(filter is "tutor" or "" ? "vo/Activities/Localisation/English" : filter)
            .SelectMany(static plan => plan.Parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices))
            .Select(static choice => choice.Sound).Distinct().Select(static sound => sound.Split(": ", 2))
            .Where(static pieces => pieces.Length == 2).Select(static pieces => (Speaker: pieces[0], Text: pieces[1])),
    ];

    private int Hear((string Speaker, string Text)[] lines)
    {
        var clips = lines.AsParallel().AsOrdered().Select(line => SpokenClip.Record(build.Speech.Speak(build.Speakers[line.Speaker], line.Text))).ToArray();
        using var host = new ListeningHost();
        host.Load();
        return Hear(lines, clips);
    }

    /// <summary>Listens to the words of the curriculum as they are packed, in both kinds of English.</summary>
    private static int HearTaughtWords()
    {
        if (!File.Exists(Pack))
            throw new ArgumentException("Build the content first.");
        var context = new ContentContext(new ContentView(new SourceTree("content", "build/content/files")), "words", [WordCatalog.File]);
        // Decoys come from the same level, as in the games.
        var words = WordCatalog.Read(context).OrderBy(static word => word.Level, StringComparer.Ordinal).ToArray();
        using var host = new ListeningHost();
        host.Load();
        ContentPack.Mount(Pack);
        var isGood = true;
        foreach (var culture in Cultures.All)
        {
            var lines = Array.ConvertAll(words, word => (culture, word.In(culture)));
            var clips = Array.ConvertAll(
                words, word => SpokenClip.Record(ContentPack.LoadOrPlaceholder<AudioClip>(VoiceBuilder.PathOf(TaughtWords, culture, word.Word))));
            isGood &= Hear(lines, clips) == 0;
        }

        return isGood ? 0 : 1;
    }

    private static int Hear((string Speaker, string Text)[] lines, AudioClip[] clips)
    {
        var right = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var words = new HashSet<string>();
            for (var next = i; words.Count < Choices && next < i + lines.Length; next++)
                words.UnionWith(Words(lines[next % lines.Length].Text).Split(' ').Where(Recognition.IsValidWord));
            var heard = Recognition.Process(clips[i], words);
            if (Recognition.GetSpeakingAccuracy(Words(lines[i].Text), heard) >= Understood)
                right++;
            else
                Console.WriteLine($"{lines[i].Speaker}: {lines[i].Text}   <- heard \"{string.Join(' ', heard!.Select(static word => word.Word))}\"");
        }

        Console.WriteLine($"{right} of {lines.Length} lines understood.");
        return right >= lines.Length * Goal ? 0 : 1;
    }

    /// <summary>The line as the recogniser's dictionary writes it.</summary>
    private static string Words(string text) =>
        Blanks().Replace(Signs().Replace(text.ToLowerInvariant().Replace('’', '\''), " "), " ").Trim();

    [GeneratedRegex("[^a-z' ]")]
    private static partial Regex Signs();

    [GeneratedRegex(" +")]
    private static partial Regex Blanks();
}
