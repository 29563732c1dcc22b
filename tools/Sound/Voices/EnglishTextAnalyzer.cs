using System;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Converts English text to phonemes with their lengths, stress and phrasing, in the labels that <see cref="HtsVoice"/> speaks.</summary>
/// <remarks>The program "festival" takes seconds to start but only milliseconds for a text.</remarks>
internal static partial class EnglishTextAnalyzer
{
    private const int MaxProcesses = 3;

    /// <summary>A made-up word that gets the phonemes of a text between slashes.</summary>
    private const string PhonemeWord = "wrenfoldword";

    /// <summary>The line that marks the end of festival's answer.</summary>
    private const string EndOfAnswer = "that is all";

    /// <summary>Loads the voice, adds the noises that it would read letter by letter, and defines the function that reads a text.</summary>
    /// <remarks>The simple phrase tree pauses at punctuation only. The voice's own one also pauses within phrases such as "this is".</remarks>
    private const string Preparation = $"""
        (voice_cmu_us_slt_arctic_hts)
        (set! phrase_cart_tree simple_phrase_cart_tree)
        (Parameter.set 'Phrase_Method 'cart_tree)
        (mapcar lex.add.entry
          '(("baa" nil (((b aa) 1))) ("maa" nil (((m aa) 1))) ("waa" nil (((w aa) 1)))
            ("brr" nil (((b er) 1))) ("grr" nil (((g er) 1))) ("zzz" nil (((z z z) 1)))))
        (define (read_text text)
          (let ((utt (eval (list 'Utterance 'Text text))))
            (Initialize utt) (Text utt) (Token_POS utt) (Token utt) (POS utt) (Phrasify utt)
            (Word utt) (Pauses utt) (Intonation utt) (PostLex utt) (Duration utt)
            (mapcar (lambda (label) (format t "%s" label)) (hts_dump_feats_string_list utt hts_feats_list))
            (format t "{EndOfAnswer}\n")
            (fflush nil)))
        """;

    private static readonly ProgramPool Festival = new(StartFestival, MaxProcesses);

    /// <summary>The labels of all texts so far. Songs repeat their words with other notes.</summary>
    private static readonly ConcurrentDictionary<string, Lazy<string>> KnownLabels = new();

    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    /// <returns>A line with a label for each phoneme and for the silence at both ends.</returns>
    public static string Analyze(string text) => KnownLabels.GetOrAdd(text, static key => new Lazy<string>(() => AnalyzeNew(key))).Value;

    /// <summary>Whether a phoneme in the notation of the voice is a vowel.</summary>
    internal static bool IsVowel(string phoneme) => "aeiou".Contains(phoneme[0]);

    private static Process StartFestival()
    {
        var start = new ProcessStartInfo("festival", "--pipe") { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        var festival = ExternalProgram.Start(start, package: "festival");
        // Warnings about unusual characters are ignored, but must be read: festival would stop at a full pipe.
        festival.BeginErrorReadLine();
        festival.StandardInput.WriteLine(Preparation);
        return festival;
    }

    private static string AnalyzeNew(string text)
    {
        var labels = Festival.Ask(festival => Request(festival, text));
        return labels.Length > 0 ? labels : throw new ContentException($"there is nothing to say in \"{text}\"");
    }

    /// <summary>Returns the labels of a text, or "" if it contains nothing to say.</summary>
    private static string Request(Process festival, string text)
    {
        if (text is ['/', .. var phonemes, '/'])
        {
            text = PhonemeWord;
            // The newest entry of a word counts.
            festival.StandardInput.WriteLine($"(lex.add.entry '(\"{PhonemeWord}\" n ((({phonemes}) 1))))");
        }

        festival.StandardInput.WriteLine($"(read_text \"{UnsupportedCharacters().Replace(text.Replace('’', '\''), " ")}\")");
        festival.StandardInput.Flush();
        var labels = new StringBuilder();
        while (festival.StandardOutput.ReadLine() is { } line)
        {
            if (line == EndOfAnswer)
                return labels.ToString();
            labels.Append(line).Append('\n');
        }

        throw new ContentException($"festival ended, or was stopped, at \"{text}\": is the package festvox-us-slt-hts installed?");
    }

    [GeneratedRegex("[^A-Za-z0-9.,!?;:' -]+")]
    private static partial Regex UnsupportedCharacters();
}
