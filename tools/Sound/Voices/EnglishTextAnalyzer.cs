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
    /// <summary>A made-up word that replaces one with a pronunciation of its own, so that the pronunciation does not affect other texts.</summary>
    internal const string PlaceholderWord = "wrenfoldword";

    /// <summary>The spelling of a long "m". Without a pronunciation of its own, it would be read letter by letter.</summary>
    internal const string LongM = "mmmm";

    /// <summary>The spelling of a long "z".</summary>
    internal const string LongZ = "zzzz";

    private const int MaxProcesses = 3;

    /// <summary>The text between a word and its phonemes in an entry of flite's lexicon.</summary>
    internal const string LexiconSeparator = " nil : ";

    /// <summary>The line that marks the end of festival's answer.</summary>
    private const string EndOfAnswer = "that is all";

    /// <summary>Loads the voice and defines the function that reads a text.</summary>
    /// <remarks>The simple phrase tree pauses at punctuation only. The voice's own one also pauses within phrases such as "this is".</remarks>
    private const string Preparation = $"""
        (voice_cmu_us_slt_arctic_hts)
        (set! phrase_cart_tree simple_phrase_cart_tree)
        (Parameter.set 'Phrase_Method 'cart_tree)
        (lex.add.entry '("{LongM}" nil (((m m) 1))))
        (lex.add.entry '("{LongZ}" nil (((z z z) 1))))
        (define (read_text text)
          (let ((utt (eval (list 'Utterance 'Text text))))
            (Initialize utt) (Text utt) (Token_POS utt) (Token utt) (POS utt) (Phrasify utt)
            (Word utt) (Pauses utt) (Intonation utt) (PostLex utt) (Duration utt)
            (mapcar (lambda (label) (format t "%s" label)) (hts_dump_feats_string_list utt hts_feats_list))
            (format t "{EndOfAnswer}\n")
            (fflush nil)))
        """;

    private static readonly ProgramPool Festival = new(StartFestival, MaxProcesses);

    /// <summary>The labels of all texts so far. Several speakers say the same words.</summary>
    private static readonly ConcurrentDictionary<(string Text, string? Lexicon), Lazy<string>> KnownLabels = new();

    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    /// <param name="lexicon">An entry of flite's lexicon for a word that is not pronounced as in American English: "tomato nil : t ax m aa1 t ow".</param>
    /// <returns>A line with a label for each phoneme and for the silence at both ends.</returns>
    public static string Analyze(string text, string? lexicon = null) =>
        KnownLabels.GetOrAdd((text, lexicon), static key => new Lazy<string>(() => AnalyzeNew(key.Text, key.Lexicon))).Value;

    /// <summary>Counts the syllables in the labels of a text.</summary>
    public static int CountSyllables(string labels) => VowelLabel().Count(labels);

    /// <summary>Counts the pauses in the labels of a text, such as those after commas. A pause at either end is not counted.</summary>
    public static int CountPauses(string labels) => labels.Split("-pau+").Length - 1 - 2;

    /// <summary>Puts the placeholder into a text in place of the word or words of a lexicon entry.</summary>
    /// <returns>The new text, and the phonemes of the placeholder.</returns>
    internal static (string Text, string Phonemes) ReplaceWord(string text, string lexicon)
    {
        var pieces = lexicon.Split(LexiconSeparator);
        return (Regex.Replace(text, $@"\b{Regex.Escape(pieces[0])}\b", PlaceholderWord, RegexOptions.IgnoreCase), pieces[1]);
    }

    /// <summary>Whether a phoneme in the notation of the voices is a vowel.</summary>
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

    private static string AnalyzeNew(string text, string? lexicon)
    {
        var labels = Festival.Ask(festival => Request(festival, text, lexicon));
        return labels.Length > 0 ? labels : throw new ContentException($"there is nothing to say in \"{text}\"");
    }

    /// <summary>Returns the labels of a text, or "" if it contains nothing to say.</summary>
    private static string Request(Process festival, string text, string? lexicon)
    {
        if (text is ['/', .. var phonemes, '/'])
        {
            text = PlaceholderWord;
            DefinePlaceholder(festival, $"{phonemes}1");
        }
        else if (lexicon != null)
        {
            (text, var pronunciation) = ReplaceWord(text, lexicon);
            DefinePlaceholder(festival, pronunciation);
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

    /// <summary>Adds the placeholder to festival's lexicon, where the newest entry of a word counts.</summary>
    private static void DefinePlaceholder(Process festival, string phonemes) =>
        festival.StandardInput.WriteLine($"(lex.add.entry '(\"{PlaceholderWord}\" n ({ToSyllables(phonemes.Split(' '))})))");

    /// <summary>Groups phonemes into syllables. Of the consonants between two vowels, the last begins a syllable, and the others end the one before.</summary>
    private static string ToSyllables(string[] phonemes)
    {
        var syllables = new StringBuilder();
        var start = 0;
        while (start < phonemes.Length)
        {
            var end = EndOfSyllable(phonemes, start);
            var syllable = phonemes[start..end];
            var stress = Array.Exists(syllable, static phoneme => phoneme.EndsWith('1')) ? 1 : 0;
            syllables.Append($"(({string.Join(' ', syllable).Replace("0", "").Replace("1", "")}) {stress})");
            start = end;
        }

        return syllables.ToString();
    }

    private static int EndOfSyllable(string[] phonemes, int start)
    {
        var vowel = Array.FindIndex(phonemes, start, IsVowel);
        var nextVowel = vowel < 0 ? -1 : Array.FindIndex(phonemes, vowel + 1, IsVowel);
        if (nextVowel < 0)
            return phonemes.Length;
        return nextVowel > vowel + 1 ? nextVowel - 1 : nextVowel;
    }

    /// <summary>The phoneme in the middle of a label, if it is a vowel.</summary>
    [GeneratedRegex(@"-[aeiou]\w*\+[^@\n]+@")]
    private static partial Regex VowelLabel();

    [GeneratedRegex("[^A-Za-z0-9.,!?;:' -]+")]
    private static partial Regex UnsupportedCharacters();
}
