using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Writes the words and notes of a sung phrase as one line of text, such as <c>hello=0 0.5 262 0.5 1 294|Sue=1.5 1 262</c>.</summary>
/// <remarks>
/// Each note has its start and length in seconds, and its pitch in hertz. If the reverb is not the usual one, it comes first, as in
/// <c>@0.35|hello=0 0.5 262</c>.
/// </remarks>
public static class SungScore
{
    private const char WordSeparator = '|';
    private const char NotesMark = '=';
    private const int ValuesPerNote = 3;
    private const char ReverbMark = '@';

    /// <param name="reverb">The <see cref="Song.Reverb"/> of the song.</param>
    public static string Write(IEnumerable<SungWord> words, double reverb)
    {
        var room = reverb == Song.UsualReverb ? "" : string.Create(CultureInfo.InvariantCulture, $"{ReverbMark}{reverb}{WordSeparator}");
        return room + string.Join(WordSeparator, words.Select(static word => $"{word.Text}{NotesMark}{string.Join(' ', word.Notes.Select(Write))}"));
    }

    public static IReadOnlyList<SungWord> ReadWords(string score) => [.. score.Split(WordSeparator).Skip(HasReverb(score) ? 1 : 0).Select(ReadWord)];

    public static double ReadReverb(string score) =>
        HasReverb(score) ? double.Parse(score.Split(WordSeparator)[0][1..], CultureInfo.InvariantCulture) : Song.UsualReverb;

    private static bool HasReverb(string score) => score.StartsWith(ReverbMark);

    private static string Write(SungNote note) => string.Create(CultureInfo.InvariantCulture, $"{note.Start:0.###} {note.Length:0.###} {note.Hertz:0.##}");

    private static SungWord ReadWord(string word)
    {
        var notes = word.LastIndexOf(NotesMark);
        var values = word[(notes + 1)..].Split(' ').Select(static value => double.Parse(value, CultureInfo.InvariantCulture));
        return new SungWord(word[..notes], [.. values.Chunk(ValuesPerNote).Select(static note => new SungNote(note[0], note[1], note[2]))]);
    }
}
