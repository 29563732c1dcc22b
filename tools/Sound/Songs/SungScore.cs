using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Writes the words and notes of a sung phrase as one line of text, such as <c>hello=0 0.5 262 0.5 1 294|Sue=1.5 1 262</c>.</summary>
/// <remarks>Each note has its start and length in seconds, and its pitch in hertz.</remarks>
public static class SungScore
{
    private const char WordSeparator = '|';
    private const char NotesMark = '=';
    private const int ValuesPerNote = 3;

    public static string Write(IEnumerable<SungWord> words) =>
        string.Join(WordSeparator, words.Select(static word => $"{word.Text}{NotesMark}{string.Join(' ', word.Notes.Select(Write))}"));

    public static IReadOnlyList<SungWord> Read(string score) => [.. score.Split(WordSeparator).Select(ReadWord)];

    private static string Write(SungNote note) => string.Create(CultureInfo.InvariantCulture, $"{note.Start:0.###} {note.Length:0.###} {note.Hertz:0.##}");

    private static SungWord ReadWord(string word)
    {
        var notes = word.LastIndexOf(NotesMark);
        var values = word[(notes + 1)..].Split(' ').Select(static value => double.Parse(value, CultureInfo.InvariantCulture));
        return new SungWord(word[..notes], [.. values.Chunk(ValuesPerNote).Select(static note => new SungNote(note[0], note[1], note[2]))]);
    }
}
