using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Words that a speaker sings in one breath, or a text that the value of a parameter chooses.</summary>
/// <param name="Beat">The beat of the part on which the phrase begins.</param>
/// <param name="Choice">The name of the list from which the text is chosen, such as "Animal Type" or "Animal Type:sound"; null for a fixed text.</param>
/// <param name="Words">The words with their notes. A chosen text has one word, whose own text is not sung.</param>
public sealed record SungPhrase(double Beat, string? Choice, IReadOnlyList<SungWord> Words)
{
    /// <summary>The time from the start of a sung clip to its first beat, because singers begin their consonants before the beat.</summary>
    public const double LeadSeconds = 0.25;

    private const string Hold = "_";

    /// <summary>The largest rounding error of a beat that is divided into thirds, for example.</summary>
    private const double BeatTolerance = 1e-6;

    /// <summary>The words that are sung when an entry of the list is chosen. A phrase with a fixed text ignores the entry.</summary>
    public IReadOnlyList<SungWord> WordsFor(string entry) => Choice == null ? Words : [Words[0] with { Text = entry }];

    /// <summary>Reads the phrases of a row. A phrase ends at a rest, and before and after a chosen text.</summary>
    public static IReadOnlyList<SungPhrase> ReadAll(Song song, SongRow row)
    {
        var phrases = new List<SungPhrase>();
        var words = new List<SungWord>();
        var phraseEnd = double.NegativeInfinity;
        var isWordOpen = false;
        foreach (var token in row.Tokens.Where(static token => !token.IsRest))
        {
            var (syllable, hertz) = ReadSyllable(song, token.Text);
            if (token.Beat - phraseEnd > BeatTolerance || BeginsPhrase(syllable, phrases))
            {
                words = [];
                phrases.Add(new SungPhrase(token.Beat, ChoiceIn(syllable), words));
                isWordOpen = false;
                if (syllable == Hold)
                    throw song.Fault($"\"{token.Text}\" has no word before it to hold");
            }

            phraseEnd = token.Beat + token.Length;
            var note = new SungNote((token.Beat - phrases[^1].Beat) * song.BeatSeconds, token.Length * song.BeatSeconds, hertz);
            // "lit-@C4 tle@D4" is one word, and "star@C4 _@D4" one syllable on two notes.
            if (isWordOpen || syllable == Hold)
                words[^1] = new SungWord(words[^1].Text + syllable.Trim('-', '_'), [.. words[^1].Notes, note]);
            else
                words.Add(new SungWord(syllable.TrimEnd('-').Replace('~', ' '), [note]));
            isWordOpen = syllable.EndsWith('-') || (isWordOpen && syllable == Hold);
        }

        return phrases;
    }

    /// <summary>Whether a syllable begins a phrase even without a rest before it: it is a chosen text, or follows one.</summary>
    private static bool BeginsPhrase(string syllable, List<SungPhrase> phrases) =>
        ChoiceIn(syllable) != null || (syllable != Hold && phrases is [.., { Choice: not null }]);

    /// <summary>The list that "{Animal~Type}" chooses from; null for any other syllable.</summary>
    private static string? ChoiceIn(string syllable) => syllable.StartsWith('{') ? syllable.Trim('{', '}').Replace('~', ' ') : null;

    private static (string Syllable, double Hertz) ReadSyllable(Song song, string text) =>
        text.Split('@') is [var syllable, var name] && MidiNote.Parse(name) is { } note
            ? (syllable, MidiNote.ToHertz(note))
            : throw song.Fault($"\"{text}\" is not \"word@note\"");
}
