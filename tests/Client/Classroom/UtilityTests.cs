/*
 * Checks classroom helpers that turn plain values into results: times, duration ranges, material
 * lists, searches, page breaks, import paths and QR codes. Each test passes its input straight to
 * a static method, so no classroom is started and no state is shared between them.
 */
using System;
using System.IO;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Sections.LessonPreview;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Localisation;
using Xunit;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Tests.Classroom;

public sealed class UtilityTests
{
    [Theory]
    [InlineData(0, "0:00")]
    [InlineData(125, "2:05")]
    [InlineData(3600, "60:00")]
    public void SecondsAreWrittenAsMinutes(int seconds, string expected) => Assert.Equal(expected, TimeFormatter.Format(seconds));

    /// <summary>
    /// The first border lies between 5.1 and 5.2 minutes. A negative duration has no range, and the
    /// last range takes in very long ones.
    /// </summary>
    [Theory]
    [InlineData(-1, DurationFilter.None)]
    [InlineData(5.1, DurationFilter.Group1)]
    [InlineData(5.2, DurationFilter.Group2)]
    [InlineData(36.4, DurationFilter.Group7)]
    [InlineData(500, DurationFilter.Group8)]
    public void MinutesFallIntoTheirRange(double minutes, DurationFilter expected) =>
        Assert.Equal(expected, DurationFilterExtension.GetDurationFilter(minutes));

    /// <summary>
    /// A need with @ gives way to the lesson's line for that kind of card, while "Big Flashcards"
    /// without it stays as it is. If the lesson has no such cards, an empty entry remains, hence
    /// the leading separator in the last row.
    /// </summary>
    [Theory]
    [InlineData("A bag, @Flashcards", "Vocab Flashcards: cow", "A bag|Vocab Flashcards: cow")]
    [InlineData("@PhonicsCards,Big Flashcards", "Phonemes: b\nVocab Flashcards: cow", "Phonemes: b|Big Flashcards")]
    [InlineData("@FlashCards,A bag", "", "|A bag")]
    public void TheCardsOfALessonTakeThePlaceOfTheirMark(string needs, string ofLesson, string expected)
    {
        var lesson = new ClassroomLesson(new CurriculumLesson { ID = Guid.NewGuid().ToString(), Materials = ofLesson }, null, null);
        Assert.Equal(expected, ResourcesFormatter.GetActivityResourcesForLevel(lesson, new ClassroomActivity { Materials = [.. needs.Split(',')] }, "|"));
    }

    /// <summary>
    /// Case is ignored. Statues has the word only in its procedure, so it is dropped when only the
    /// key is used. An empty pattern keeps everything in the given order.
    /// </summary>
    [Theory]
    [InlineData("BALL", true, "Balloon pop,Roll the ball")]
    [InlineData("ball", false, "Statues,Roll the ball,Balloon pop")]
    [InlineData("", true, "Balloon pop,Roll the ball,Statues")]
    public void ASearchKeepsWhatMatchesByRank(string pattern, bool onlyUseKey, string expected)
    {
        ClassroomActivity[] all =
        [
            new() { Name = "Balloon pop", Instructions = "Pop a balloon" },
            new() { Name = "Roll the ball" },
            new() { Name = "Statues", Procedure = "Hold a ball" },
        ];
        Assert.Equal(expected, string.Join(',', Search.ByString(all, pattern, onlyUseKey)));
    }

    /// <summary>
    /// The header of 20 counts on the first page only. In the second row 20 + 30 = 50, as 55 more
    /// would exceed 100; then 55 + 45 fills a page exactly. In the third, the card of 230 starts on
    /// a new page and is cut into 100, 100 and 30, and the last piece shares its page with the 40.
    /// </summary>
    [Theory]
    [InlineData(new[] { 30f, 35 }, new[] { 85f })]
    [InlineData(new[] { 30f, 55, 45, 60 }, new[] { 50f, 100, 60 })]
    [InlineData(new[] { 230f, 40 }, new[] { 20f, 100, 100, 70 })]
    public void PagesBreakBetweenCardsAndWithinOneThatIsTooHigh(float[] cardHeights, float[] expected)
    {
        const float headerHeight = 20;
        Assert.Equal(expected, LessonPreviewPrinter.BreakIntoPages(cardHeights, spacing: 0, headerHeight, pageHeight: 100).Select(static page => page.Height));
    }

    /// <summary>
    /// A start outside the engine's folder and one inside it must lead to the same file.
    /// </summary>
    [Theory]
    [InlineData("Tools/Importer/bin/Debug", "EngineProject/Assets/Resources/TeacherPlatform/LevelsThai.bytes")]
    [InlineData("EngineProject/Assets", "EngineProject/Assets/Resources/TeacherPlatform/LevelsThai.bytes")]
    public void TheImportToolsFindTheFilesOfTheEngine(string start, string expected)
    {
        var folder = Path.Combine(Path.GetTempPath(), "project");
        Assert.Equal(
            Path.Combine(folder, expected),
            ImporterPathUtility.GetEditorPath(Path.Combine(folder, start), ImporterPathUtility.DataType.Levels, Language.Thai, windows: false));
    }

    [Fact]
    public void ACodeStandsUpright()
    {
        var code = QrPicture.Of("https://example.org/connect?u=mia&p=key", Color.Black);

        // Three corners have a ring of seven modules, behind a margin of four; the lower right one has none.
        bool HasRing(int left, int bottom) =>
            Enumerable.Range(0, 35).All(i => code.GetPixel(left + i, bottom) == Color.Black && code.GetPixel(left, bottom + i) == Color.Black);
        // A module is 5 pixels wide, so the margin takes 20 and the ring 35. The far ring
        // therefore begins 55 pixels before the edge.
        var far = code.Width - 55;
        Assert.True(HasRing(20, 20));
        Assert.True(HasRing(20, far));
        Assert.True(HasRing(far, far));
        Assert.False(HasRing(far, 20));
    }
}
