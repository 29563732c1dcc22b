using System;
using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Reads English as people say it: its sounds with their lengths, stress and phrases, in the labels that a model voice speaks.</summary>
/// <remarks>Festival takes seconds to start and milliseconds to read, so a few processes serve everybody until the tool ends.</remarks>
internal sealed partial class EnglishTextAnalyzer
{
    /// <summary>Stands in a text for a word that the lexicon pronounces: no other text may learn it.</summary>
    internal const string OwnWord = "wrenfoldword";

    private const string Separator = " nil : ";

    private const string End = "that is all";

    private const string Preparation = $"""
        (voice_cmu_us_slt_arctic_hts)
        (define (read_text text)
          (let ((utt (eval (list 'Utterance 'Text text))))
            (Initialize utt) (Text utt) (Token_POS utt) (Token utt) (POS utt) (Phrasify utt)
            (Word utt) (Pauses utt) (Intonation utt) (PostLex utt) (Duration utt)
            (mapcar (lambda (label) (format t "%s" label)) (hts_dump_feats_string_list utt hts_feats_list))
            (format t "{End}\n")
            (fflush nil)))
        """;

    private static readonly SemaphoreSlim Free = new(3);
    private static readonly ConcurrentBag<EnglishTextAnalyzer> Idle = [];

    private readonly Process _process;

    private EnglishTextAnalyzer()
    {
        try
        {
            _process = Process.Start(new ProcessStartInfo("festival", "--pipe")
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
        }
        catch (Win32Exception)
        {
            throw new ContentException("the program \"festival\" is missing: install the package festival");
        }

        // Remarks about odd characters; nobody reads them, but a full pipe would stop the program.
        _process.ErrorDataReceived += static (_, _) => { };
        _process.BeginErrorReadLine();
        _process.StandardInput.WriteLine(Preparation);
    }

    /// <param name="text">Some words, or one sound as "/s/".</param>
    /// <param name="lexicon">A word, "nil", a colon and its sounds, the stressed ones with a 1: says that word in another way than Americans do.</param>
    /// <returns>A label for each sound, silence at both ends.</returns>
    public static string Read(string text, string? lexicon = null)
    {
        Free.Wait();
        try
        {
            if (!Idle.TryTake(out var reader))
                reader = new EnglishTextAnalyzer();
            var labels = reader.ReadNow(text, lexicon);
            Idle.Add(reader);
            return labels;
        }
        finally
        {
            Free.Release();
        }
    }

    private string ReadNow(string text, string? lexicon)
    {
        if (text is ['/', .. var sounds, '/'])
        {
            text = OwnWord;
            lexicon = $"{OwnWord}{Separator}{sounds}1";
        }
        if (lexicon != null)
            text = Learn(text, lexicon);
        _process.StandardInput.WriteLine($"(read_text \"{Unreadable().Replace(text.Replace('’', '\''), " ")}\")");
        _process.StandardInput.Flush();
        var labels = new StringBuilder();
        while (_process.StandardOutput.ReadLine() is { } line)
        {
            if (line == End)
                return labels.Length > 0 ? labels.ToString() : throw new ContentException($"there is nothing to say in \"{text}\"");
            labels.Append(line).Append('\n');
        }

        throw new ContentException($"festival ended at \"{text}\": is the package festvox-us-slt-hts installed?");
    }

    /// <summary>Puts a made-up word into the text in place of the word or words that the lexicon pronounces.</summary>
    /// <returns>The text and the sounds of the made-up word.</returns>
    internal static (string Text, string Sounds) Replace(string text, string lexicon)
    {
        var pieces = lexicon.Split(Separator);
        return (Regex.Replace(text, $@"\b{Regex.Escape(pieces[0])}\b", OwnWord, RegexOptions.IgnoreCase), pieces[1]);
    }

    /// <summary>Has the program learn the made-up word; the newest entry of a word counts.</summary>
    private string Learn(string text, string lexicon)
    {
        (text, var sounds) = Replace(text, lexicon);
        _process.StandardInput.WriteLine($"(lex.add.entry '(\"{OwnWord}\" n ({Syllables(sounds.Split(' '))})))");
        return text;
    }

    /// <summary>Each vowel has a syllable, with one consonant before it and all others behind the vowel before.</summary>
    private static string Syllables(string[] sounds)
    {
        var syllables = new StringBuilder();
        var start = 0;
        while (start < sounds.Length)
        {
            var vowel = Array.FindIndex(sounds, start, IsVowel);
            var next = vowel < 0 ? -1 : Array.FindIndex(sounds, vowel + 1, IsVowel);
            var end = next < 0 ? sounds.Length : next > vowel + 1 ? next - 1 : next;
            var stress = Array.Exists(sounds[start..end], static sound => sound.EndsWith('1')) ? 1 : 0;
            syllables.Append($"(({string.Join(' ', sounds[start..end]).Replace("0", "").Replace("1", "")}) {stress})");
            start = end;
        }

        return syllables.ToString();
    }

    private static bool IsVowel(string sound) => "aeiou".Contains(sound[0]);

    [GeneratedRegex("[^A-Za-z0-9.,!?;:' -]+")]
    private static partial Regex Unreadable();
}
