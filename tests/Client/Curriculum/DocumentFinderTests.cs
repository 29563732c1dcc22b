/*
 * Compares the searches that tell which documents lead to a given one, and the matching of
 * documents without their names and IDs. The constructor registers two separate chains: course,
 * level, lesson and activity, and a word with its phonic. Their one connection is the display name
 * of the course, which holds the word's ID as plain text. The searches differ in whether they
 * follow links inside translatable values and whether they count such a mention.
 */
using System;
using System.Linq;
using Tests.Support;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Translatables;
using Velmont.Curriculum.Data.Utility;
using Xunit;

namespace Tests.Curriculum;

public sealed class DocumentFinderTests : FlowTestBase
{
    private readonly DocumentLinkCollection _documents = new("documents");
    private readonly PhonicDocument _phonic;
    private readonly CurriculumWordDocument _word;
    private readonly ActivityDocument _activity;
    private readonly LessonDocument _lesson;
    private readonly LevelDocument _level;
    private readonly CourseDocument _course;

    /// <summary>
    /// Builds from the ends of the chains upwards, because a document needs the links to those
    /// below it. The registry keeps this order, and the test of the chart relies on it.
    /// </summary>
    public DocumentFinderTests()
    {
        _phonic = Register(new PhonicDocument { Name = "k" });
        _word = Register(new CurriculumWordDocument { Name = "cow", Phonics = new([_phonic.AsLinkT(_documents)]) });
        _activity = Register(new ActivityDocument { Name = "Memory" });
        _lesson = Register(new LessonDocument { LessonEntries = [new LessonEntry { Activity = _activity.AsLinkT(_documents) }] });
        _level = Register(new LevelDocument { Lessons = [_lesson.AsLinkT(_documents)] });
        _course = Register(new CourseDocument { Levels = [_level.AsLinkT(_documents)], DisplayName = new Translatable<string>(_word.ID.ToString()) });
        CurriculumDocumentLoader.Initialize(_documents, null, false);
    }

    [Fact]
    public void FindersReturnTheDocumentsThatLinkToADocument()
    {
        var finder = new Finder();
        Assert.Equal([_lesson], DependencyFinder.GetDependencies(_activity, _documents));
        // This search ignores links inside translatable values, such as a word's phonics.
        Assert.Empty(DependencyFinder.GetDependencies(_phonic, _documents));
        Assert.Equal([_lesson], FindLinksTo(_activity));
        Assert.Equal([_word], FindLinksTo(_phonic));
        // The ID in the course's display name is text and not a link, so this search must not
        // return the course.
        Assert.Empty(FindLinksTo(_word));
        // This search also finds documents that only mention the id, as the course does in its display name.
        Assert.Equal([_course], finder.GetDependenciesByJson(_word, _documents));

        // Reading Result blocks until the search has ended.
        ICurriculumDocument[] FindLinksTo(ICurriculumDocument target) => [.. finder.GetDependencies(target, _documents).Result];
    }

    [Fact]
    public void DependencyChartContainsWhatACourseLeadsTo()
    {
        var chart = new DependencyChart(_documents, new Finder());
        // The word and the phonic are missing because no link leads from the course to them. The
        // course itself belongs to its chart.
        Assert.Equal([_activity, _lesson, _level, _course], _documents.Where(chart.Contains));
    }

    [Fact]
    public void DocumentsMatchIfOnlyTheirNamesAndIdsDiffer()
    {
        var documents = new Finder().NoIdJsonCollection;
        // The three cases are another name and ID with equal content, another type, and the same
        // name with another text. The last shows that the name does not decide.
        Assert.True(documents.IsMatching(_word, new CurriculumWordDocument { Name = "ox", Phonics = _word.Phonics }));
        Assert.False(documents.IsMatching(_word, _phonic));
        Assert.False(documents.IsMatching(_word, new CurriculumWordDocument { Name = "cow", Phonics = _word.Phonics, Text = new("ox") }));
    }

    /// <summary>
    /// Returns its argument, so that a document can be created, registered and stored in one
    /// statement.
    /// </summary>
    private T Register<T>(T document)
        where T : ICurriculumDocument
    {
        _documents.Register(document);
        return document;
    }
}
