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

    [Fact]
    public void FindersReturnTheDocumentsThatLinkToADocument()
    {
        var phonic = Register(new PhonicDocument { Name = "k" });
        var word = Register(new CurriculumWordDocument { Name = "cow", Phonics = new([phonic.AsLinkT(_documents)]) });
        var activity = Register(new ActivityDocument { Name = "Memory" });
        var lesson = Register(new LessonDocument { LessonEntries = [new LessonEntry { Activity = activity.AsLinkT(_documents) }] });
        var level = Register(new LevelDocument { Lessons = [lesson.AsLinkT(_documents)] });
        var course = Register(new CourseDocument { Levels = [level.AsLinkT(_documents)], DisplayName = new Translatable<string>(word.ID.ToString()) });
        CurriculumDocumentLoader.Initialize(_documents, null, false);

        var finder = new Finder();
        Assert.Equal([lesson], DependencyFinder.GetDependencies(activity, _documents));
        // This search ignores links inside translatable values, such as a word's phonics.
        Assert.Empty(DependencyFinder.GetDependencies(phonic, _documents));
        Assert.Equal([lesson], FindLinksTo(activity));
        Assert.Equal([word], FindLinksTo(phonic));
        Assert.Empty(FindLinksTo(word));
        // This search also finds documents that only mention the id, as the course does in its display name.
        Assert.Equal([course], finder.GetDependenciesByJson(word, _documents));

        var chart = new DependencyChart(_documents, finder);
        Assert.Equal([activity, lesson, level, course], _documents.Where(chart.Contains));

        ICurriculumDocument[] FindLinksTo(ICurriculumDocument target) => [.. finder.GetDependencies(target, _documents).Result];
    }

    [Fact]
    public void DocumentsMatchIfOnlyTheirNamesAndIdsDiffer()
    {
        var phonic = Register(new PhonicDocument { Name = "k" });
        var word = Register(new CurriculumWordDocument { Name = "cow", Phonics = new([phonic.AsLinkT(_documents)]) });
        CurriculumDocumentLoader.Initialize(_documents, null, false);
        var documents = new Finder().NoIdJsonCollection;
        Assert.True(documents.IsMatching(word, new CurriculumWordDocument { Name = "ox", Phonics = word.Phonics }));
        Assert.False(documents.IsMatching(word, phonic));
        Assert.False(documents.IsMatching(word, new CurriculumWordDocument { Name = "cow", Phonics = word.Phonics, Text = new("ox") }));
    }

    private T Register<T>(T document)
        where T : ICurriculumDocument
    {
        _documents.Register(document);
        return document;
    }
}
