/*
 * Checks how a line of a lesson names words: each must be among the allowed ones, or the line is
 * refused with a ContentException.
 */
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using Xunit;

namespace Tests.ContentBuilder;

public sealed class TaughtWordTests
{
    private static readonly TaughtWord[] Allowed = [Word("cat"), Word("dog")];

    /// <summary>
    /// Null stands for a refused line. The words come in the order of the line, not of Allowed. "6
    /// words" and "earlier" are accepted but name no words, and only a comma separates words.
    /// </summary>
    [Theory]
    [InlineData("dog, cat", "dog cat")]
    [InlineData("6 words", "")]
    [InlineData("earlier", "")]
    [InlineData("cow", null)]
    [InlineData("cat; dog", null)]
    [InlineData("cat, cow", null)]
    [InlineData("pig, cow", null)]
    public void LessonLineCanListOnlyAllowedWords(string text, string? words)
    {
        var line = new SheetEntry("lesson.txt", 1, "match", text, []);
        if (words == null)
            Assert.Throws<ContentException>(() => TaughtWord.NamedIn(line, Allowed));
        else
            Assert.Equal(words, string.Join(' ', TaughtWord.NamedIn(line, Allowed).Select(static word => word.Text)));
    }

    private static TaughtWord Word(string text)
    {
        // NamedIn is tested by the words' text alone, so one sentence serves for both forms here.
        var sentence = EnglishText.Read("It's a _.");
        var row = new WordRow("", IsCore: false, text, text, PartOfSpeech.Noun, sentence, sentence, Line: 1);
        return new TaughtWord(row, new DocumentLink<CurriculumWordDocument>(text), [], new Dictionary<string, DocumentLink<PhonicDocument>>());
    }
}
