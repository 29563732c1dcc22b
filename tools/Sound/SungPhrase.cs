using System.Collections.Generic;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Words that are sung in one breath, or those that a parameter chooses.</summary>
public sealed record SungPhrase(double Beat, string? Choice, IReadOnlyList<SungWord> Words)
{
    /// <summary>The words as they are sung when the choice falls on an option; a phrase without a choice ignores it.</summary>
    public IReadOnlyList<SungWord> WordsFor(string option) => Choice == null ? Words : [Words[0] with { Text = option }];

    /// <summary>The phrases of a row: they end at rests and at words that depend on a choice.</summary>
    public static IReadOnlyList<SungPhrase> In(Song song, SongRow row)
    {
        var phrases = new List<SungPhrase>();
        var words = new List<SungWord>();
        var notes = new List<SungNote>();
        var end = double.NaN;
        var isOpen = false;
        foreach (var (beat, length, text) in row.Tokens)
        {
            if (text is "-" or "_")
                continue;
            if (text.Split('@') is not [var syllable, var note] || MidiNote.Key(note) is not { } key)
                throw new ContentException($"\"{text}\" in {song.Path} is not \"word@note\"");
            if (beat != end || syllable.StartsWith('{') || (phrases[^1].Choice != null && syllable != "_"))
            {
                words = [];
                phrases.Add(new SungPhrase(beat, syllable.StartsWith('{') ? syllable.Trim('{', '}').Replace('~', ' ') : null, words));
                isOpen = false;
            }

            end = beat + length;
            var sung = new SungNote((beat - phrases[^1].Beat) * song.BeatSeconds, length * song.BeatSeconds, MidiNote.Hertz(key));
            // "lit-@C4 tle@D4" is one word, and "star@C4 _@D4" one syllable on two notes.
            if (isOpen || syllable == "_")
            {
                notes.Add(sung);
                words[^1] = words[^1] with { Text = words[^1].Text + syllable.Trim('-', '_') };
            }
            else
            {
                notes = [sung];
                words.Add(new SungWord(syllable.TrimEnd('-').Replace('~', ' '), notes));
            }

            isOpen = syllable.EndsWith('-') || (isOpen && syllable == "_");
        }

        return phrases;
    }
}
