using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A word of the curriculum, with its document and its phonics.</summary>
/// <param name="Parts">
/// The letters with their sounds, in the format of <see cref="SpelledSound.Key"/>: the British ones in order, then those that differ in American
/// English. Letters that occur again with the same sound, such as the second "b" of "baby", are left out.
/// </param>
/// <param name="Phonics">The documents of those parts that are the same in British and American English.</param>
internal sealed record TaughtWord(
    WordRow Row, DocumentLink<CurriculumWordDocument> Link, IReadOnlyList<string> Parts, IReadOnlyDictionary<string, DocumentLink<PhonicDocument>> Phonics)
{
    public string Text => Row.Word;

    public EnglishText Forms => new(Row.Word, Row.American);

    /// <summary>The words that a line of a lesson lists, in its order; empty if it has only an option, such as "6 words" or "earlier".</summary>
    public static TaughtWord[] NamedIn(SheetEntry line, IReadOnlyList<TaughtWord> words)
    {
        var texts = SheetEntry.ListOf(line.Text);
        if (texts is [var only] && (only == LessonBuilder.Earlier || char.IsDigit(only[0])))
            return [];
        return [.. texts.Select(text => words.FirstOrDefault(word => word.Text == text) ?? throw line.Fault($"the word \"{text}\" cannot be used here"))];
    }
}
