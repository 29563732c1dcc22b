/*
 * Checks two kinds of information about curriculum documents: the faults that validation finds in
 * one document, and which documents refer to another. The search test registers a small chain of
 * linked documents, makes the collection known to CurriculumDocumentLoader and compares several
 * ways of searching it. At the end it initialises the loader without documents again, because that
 * state is shared beyond the test.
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

/// <summary>What authors are told about their documents.</summary>
public sealed class SearchTests : FlowTestBase
{
    private readonly DocumentLinkCollection _documents = new("documents");

    /// <summary>
    /// Each case pairs a document with its expected errors in order. The last one has three links
    /// but only two different words, and two errors are expected.
    /// </summary>
    public static TheoryData<ICurriculumDocument, string[]> Faults => new()
    {
        { new WordListDataSourceDocument { Words = [] }, ["Words was an empty list"] },
        { new URLDataSourceDocument { URL = "" }, ["URL string was null or empty", "DisplayName was null"] },
        { new CurriculumWordDocument(), [] },
        {
            new WordListDataSourceDocument { ID = "1", Name = "Farm", Words = [new("cow"), new("cow"), new("pig")] },
            ["Link couldn't be retrieved for Farm (1)", "Link couldn't be retrieved for Farm (1)"]
        },
    };

    /// <summary>
    /// The cases are created when the test runs and not while tests are being discovered.
    /// </summary>
    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void GapsAreNamed(ICurriculumDocument document, string[] faults)
    {
        // Validate has to return true exactly when no fault is expected.
        Assert.Equal(faults.Length == 0, new DocumentValidator().Validate(document, out var errors));
        Assert.Equal(faults, errors);
    }

    [Fact]
    public void SearchesFindWhoRefersToADocument()
    {
        // Documents are created from the bottom up, so that each is registered before another
        // links to it. The activity leads through lesson and level to the course; the phonic leads
        // only to the word.
        var phonic = Register(new PhonicDocument { Name = "k" });
        var word = Register(new CurriculumWordDocument { Name = "cow", Phonics = new([phonic.AsLinkT(_documents)]) });
        var activity = Register(new ActivityDocument { Name = "Memory" });
        var lesson = Register(new LessonDocument { LessonEntries = [new LessonEntry { Activity = activity.AsLinkT(_documents) }] });
        var level = Register(new LevelDocument { Lessons = [lesson.AsLinkT(_documents)] });
        // The course carries the word's ID merely as text in its display name. This is no link, so
        // only the search through the JSON may find it.
        var course = Register(new CourseDocument { Levels = [level.AsLinkT(_documents)], DisplayName = new Translatable<string>(word.ID.ToString()) });
        CurriculumDocumentLoader.Initialize(_documents, null, false);

        var finder = new Finder();
        // The search is asynchronous, and Result waits for it.
        ICurriculumDocument[] Linking(ICurriculumDocument target) => [.. finder.GetDependencies(target, _documents).Result];
        Assert.Equal([lesson], DependencyFinder.GetDependencies(activity, _documents));
        // The static search finds the lesson of an activity but not the word of a phonic; the
        // search by an instance, used in Linking, finds both.
        Assert.Empty(DependencyFinder.GetDependencies(phonic, _documents));
        Assert.Equal([lesson], Linking(activity));
        Assert.Equal([word], Linking(phonic));
        Assert.Empty(Linking(word));
        Assert.Equal([course], finder.GetDependenciesByJson(word, _documents));

        var chart = new DependencyChart(_documents, finder);
        // The chart holds the chain from activity to course, but neither the word nor its phonic.
        Assert.Equal([activity, lesson, level, course], _documents.Where(chart.Contains));
        // The second word has another name and the same phonics and still matches, so a different
        // name does not prevent a match. A document of another kind does not match.
        Assert.True(finder.NoIdJsonCollection.IsMatching(word, new CurriculumWordDocument { Name = "ox", Phonics = word.Phonics }));
        Assert.False(finder.NoIdJsonCollection.IsMatching(word, phonic));
        CurriculumDocumentLoader.Initialize(null, null, true);
    }

    /// <summary>
    /// Returns the document so that a test can register it and keep it for links in one expression.
    /// </summary>
    private T Register<T>(T document)
        where T : ICurriculumDocument
    {
        _documents.Register(document);
        return document;
    }
}
