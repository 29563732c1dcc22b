/*
 * Checks how curriculum documents are written to JSON and read back, how links find their
 * documents, and how documents are duplicated, saved and searched for lessons and levels. The
 * constructor connects the static CurriculumDocumentLoader to the registry _documents, where the
 * loader's links are then looked up. Tests register documents there or let CreateCollection do it,
 * and then examine the result, the registry and the reported errors. DeserializeDocument and
 * DuplicateDocument, in contrast, are expected to leave the registry as it was.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Localisation;
using Tests.Support;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Translatables;
using Xunit;

namespace Tests.Curriculum;

/// <summary>Tests of reading, writing and linking curriculum documents.</summary>
public sealed class CurriculumDocumentTests : FlowTestBase
{
    private readonly DocumentLinkCollection _documents = new("documents");

    /// <summary>
    /// xUnit creates the class anew for each test, so this replaces the registry that an earlier
    /// test left in the static loader with an empty one.
    /// </summary>
    public CurriculumDocumentTests() => CurriculumDocumentLoader.Initialize(_documents, null, true);

    [Fact]
    public void EveryDocumentTypeIsReadBackAsWritten()
    {
        // Takes the types from the same table by which names are known, so a type added there is
        // tested without a change here. It needs a constructor without parameters.
        var documents = DocumentTypes.ByName.Values.Select(static type => (ICurriculumDocument)Activator.CreateInstance(type)!).ToList();
        foreach (var document in documents)
        {
            // The JSON reader must not convert a text that looks like a date.
            document.Name = "2024-05-01T10:00:00Z";
            document.Tags!.Add("farm");
        }

        var json = new DocumentSerializer(new DocumentLinkContext()).Write(documents);
        var read = CurriculumDocumentLoader.CreateCollection(json);
        Assert.Equal(
            documents.Select(static document => (document.GetType(), document.ID, document.Name)),
            read.Select(static document => (document.GetType(), document.ID, document.Name)));
        // Writing the read documents again covers the members that the comparison of type, ID and
        // name leaves out, such as the tags.
        Assert.Equal(json, new DocumentSerializer(new DocumentLinkContext()).Write(read));
    }

    [Fact]
    public void DocumentsAreRegisteredWithTheirTagsWhenTheyAreRead()
    {
        // " Farm " and "farm" must end up as one tag: spaces are trimmed and capitals are lowered.
        var read = CurriculumDocumentLoader.CreateCollection("""[{"$type":"Word","ID":"w1","Tags":[" Farm "]},{"$type":"Word","ID":"w2","Tags":["farm"]}]""");
        Assert.Equal(read, _documents);
        Assert.Equal("farm", _documents.Tags.ToString());
    }

    [Fact]
    public void DocumentMembersAreWrittenInAFixedOrder()
    {
        // The name contains the same "//" that separates the ID from the name in a written link,
        // the hardest case for a reader of links.
        var cat = new CurriculumWordDocument { ID = "w1", Name = "cat // kitten" };
        _documents.Register(cat);
        var course = new CourseDocument
        {
            ID = "c1",
            Name = "Farm",
            DisplayName = new Translatable<string>("On the farm"),
            Levels = [],
            Categories = [],
            Icon = new DocumentLink<IconDocument>("i1"),
        };
        var list = new WordListDataSourceDocument { ID = "l1", Words = [cat.AsLinkT(_documents)] };
        // The members of the course itself come before ID, Name and Tags. The icon link has no
        // registry to take a name from, so its bare ID is written.
        Assert.Equal(
            """{"$type":"Course, Velmont","DisplayName":{"English":"On the farm"},"Levels":[],"Icon":"i1","Categories":[],"ID":"c1","Name":"Farm","Tags":[]}""",
            Compact(course));
        // The list has no name, and the member is left out instead of being written as null,
        // whereas empty tags are written.
        Assert.Equal("""{"$type":"WordListDataSource, Velmont","Words":["w1 //cat // kitten"],"ID":"l1","Tags":[]}""", Compact(list));
    }

    [Fact]
    public void DocumentLinkIsReadWithoutTheNameBehindItsId()
    {
        var cat = new CurriculumWordDocument { ID = "w1" };
        _documents.Register(cat);
        // The ID ends at the first "//"; the second one belongs to the name. The registered
        // document has no name, so a differing name does not disturb the link.
        var list = CurriculumDocumentLoader.DeserializeDocument<WordListDataSourceDocument>(
            """{"$type":"WordListDataSource, Velmont","Words":["w1 //cat // kitten"]}""")!;
        Assert.Same(cat, list.Words!.Single().Get());
    }

    [Fact]
    public void DocumentReaderSkipsInvalidValues()
    {
        // Nearly every value here is wrong in some way: a null document, a null ID, a list where a
        // text belongs, an unknown language, an unknown member, null links and null slots. The
        // documents must be read nevertheless, with the bad parts left out.
        var documents = CurriculumDocumentLoader.CreateCollection(
            """
            [null, {"$type":"Word","ID":null,"Text":{"EnglishUk":["c"],"Klingon":{}},"PartOfSpeech":"ProperNoun","Unknown":[1],
                "Phonics":{"EnglishUk":[" p1 ", "p2 //x", null]}},
             {"$type":"NurseryRhymeDataSource, Velmont","NurseryRhymeName":"FiveLittleDucks","NurseryRhymeID":"no","DisplayName":null},
             {"$type":"Structure","InputWords":{"2":["w1","w2","w1"],"0":null}}]
            """);
        var word = Assert.IsType<CurriculumWordDocument>(documents[0]);
        // A null ID is replaced by a new one; 36 is the length of a GUID written with hyphens.
        Assert.Equal(36, word.ID.ToString()!.Length);
        Assert.Equal(PartOfSpeech.ProperNoun, word.PartOfSpeech);
        Assert.Null(word.Text[TeachingCulture.EnglishUs]);
        // The phonics are given for EnglishUk but asked for in EnglishUs, so this also checks the
        // fallback. Spaces around an ID are kept, a name behind "//" is cut off, and a null link
        // stays in its place.
        Assert.Equal([" p1 ", "p2", null], word.Phonics[TeachingCulture.EnglishUs]!.Select(static link => link?.ID.ToString()));
        var rhyme = Assert.IsType<NurseryRhymeDataSourceDocument>(documents[1]);
        // The file has both a name and an ID for the rhyme, and the name wins over "no".
        Assert.Equal("FiveLittleDucks", rhyme.NurseryRhymeID);
        Assert.NotNull(rhyme.DisplayName);
        var structure = Assert.IsType<StructureDocument>(documents[2]);
        // Slot 2 lists w1 twice and keeps two words. Slot 0 is null in the file and becomes an
        // empty slot. The slots stay in the order of the file.
        Assert.Equal([(2, 2), (0, 0)], structure.InputWords.Select(static slot => (slot.Key, slot.Value.Count)));
        var errors = TakeErrors();
        // The two errors match the two bad entries of Text. The other skipped values are not
        // reported.
        Assert.Equal(2, errors.Count);
        Assert.All(errors, static error => Assert.StartsWith("This is not a text in a known language: ", error));
    }

    /// <summary>
    /// An error of null means that reading throws but reports nothing. Type names are checked
    /// wherever they stand: after other members, in a translatable value, and even inside an
    /// unknown member that is otherwise skipped. A known type in the wrong place, such as a Word
    /// where a lesson is expected, is rejected too. The last case lacks its closing brace.
    /// </summary>
    [Theory]
    [InlineData("""{"$type":"System.IO.FileInfo, System.Runtime","FileName":"/etc/passwd"}""", "Unknown document type: System.IO.FileInfo")]
    [InlineData("""{"ID":"x","$type":"System.IO.FileInfo"}""", "Unknown document type: System.IO.FileInfo")]
    [InlineData("""{"$type":"Lesson","DisplayName":{"$type":"ThatsOddDataSource"}}""", "Unknown document type: ThatsOddDataSource")]
    [InlineData("""{"$type":"Lesson","Unknown":[{"$type":"X"}]}""", "Unknown document type: X")]
    [InlineData("""{"$type":"Lesson","LessonEntries":[{"$type":"Word"}]}""", null)]
    [InlineData("""{"$type":"Word"}""", null)]
    [InlineData("""{"ID":5}""", null)]
    [InlineData("""{"Tags":["a",{"b":"c"}]}""", null)]
    [InlineData("""{"LessonEntries":[{"Activity":{"ID":"a"}}]}""", null)]
    [InlineData("""{"DisplayName":{"English":"a"}""", null)]
    public void DocumentReaderRejectsInvalidLessons(string json, string? error)
    {
        Assert.ThrowsAny<Exception>(() => CurriculumDocumentLoader.DeserializeDocument<LessonDocument>(json));
        // Distinct allows the same error to be reported more than once for one text.
        Assert.Equal(error == null ? [] : [error], TakeErrors().Distinct());
        // A failed read must leave nothing behind in the registry.
        Assert.Empty(_documents);
    }

    /// <summary>
    /// The arrays stand in an unknown member, so the limit on depth must also hold for content that
    /// is skipped.
    /// </summary>
    [Fact]
    public void DocumentReaderRejectsDeepNesting() => Assert.Throws<JsonReaderException>(() =>
        CurriculumDocumentLoader.DeserializeDocument<LessonDocument>($"{{\"Unknown\":{new string('[', 65)}{new string(']', 65)}}}"));

    [Fact]
    public void DeserializedLessonDoesNotReplaceARegisteredDocument()
    {
        var rollCall = new ActivityDocument { ID = "41a483c8-6d03-4c0d-a3ee-c9646b742896" };
        _documents.Register(rollCall);
        // The lesson has the ID of the registered activity, which must keep its place in the
        // registry. The type stands last in the text, and neither the null entry nor the link to
        // an unknown activity stops the reading.
        var lesson = CurriculumDocumentLoader.DeserializeDocument<LessonDocument>(
            $$"""{"ID":"{{rollCall.ID}}","LessonEntries":[{"Activity":"{{rollCall.ID}} //Roll call"},null,{"Activity":"gone"}],"$type":"Lesson, Velmont"}""")!;
        Assert.Same(rollCall, _documents.Single());
        Assert.Same(rollCall, lesson.LessonEntries[0].Activity!.Get());
    }

    /// <summary>
    /// An empty text is no error, so callers must be prepared for null.
    /// </summary>
    [Fact]
    public void DocumentReaderReturnsNullForAnEmptyText() => Assert.Null(CurriculumDocumentLoader.DeserializeDocument<LessonDocument>(""));

    [Fact]
    public void DocumentLinkCollectionKeepsOneDocumentForEachId()
    {
        var registered = new List<ICurriculumDocument>();
        _documents.DocumentRegistered += registered.Add;
        var first = new IconDocument { ID = "a" };
        var second = new IconDocument { ID = "b" };
        var later = new IconDocument { ID = "a", Name = "A" };
        foreach (var icon in new[] { first, second, later })
            _documents.Register(icon);
        // The event is raised for a new ID. The third icon reuses "a": it takes the first icon's
        // place in the order, but without an event.
        Assert.Equal([first, second], registered);
        Assert.Equal([later, second], _documents);
    }

    [Fact]
    public void DocumentLinksOfTwoTypesWithOneIdAreEqualOnlyAsPlainLinks()
    {
        var link = _documents.CreateLink<IconDocument>("a");
        // Compared as plain links, only the id counts.
        Assert.True(link.Equals((DocumentLink)_documents.CreateLink<LevelDocument>("a")));
        // The cast chooses the overload for object, which also compares the document type. The two
        // overloads thus disagree about the same pair of links.
        Assert.False(link.Equals((object)_documents.CreateLink<LevelDocument>("a")));
        Assert.True(link.Equals((object)_documents.CreateLink<IconDocument>("a")));
    }

    [Fact]
    public void DocumentLinkReportsWhenItsDocumentCannotBeFound()
    {
        _documents.Register(new IconDocument { ID = "a", Name = "A" });
        Assert.Equal("A:  (a)", _documents.CreateLink<IconDocument>("a").ToString());
        Assert.Null(_documents.CreateLink<IconDocument>("c").Get());
        // A link made with new belongs to no registry, which leads to another error than an ID
        // that the registry doesn't know. Both return null and do not throw.
        Assert.Null(new DocumentLink<IconDocument>("a").Get());
        Assert.Equal(["documents [LinkCollection] document id not known: c", "The link to a belongs to no registry"], TakeErrors());
    }

    /// <summary>
    /// A number in parentheses at the end is raised by one, so "Lesson 3 (4)" becomes "Lesson 3
    /// (5)" and the 3 stays. Any other ending gets "(1)" appended without a space, including
    /// "(new)" and parentheses in the wrong order.
    /// </summary>
    [Theory]
    [InlineData("Lesson", "Lesson(1)")]
    [InlineData("Lesson(1)", "Lesson(2)")]
    [InlineData("Lesson 3 (4)", "Lesson 3 (5)")]
    [InlineData("Lesson (new)", "Lesson (new)(1)")]
    [InlineData("L) 2 (", "L) 2 ((1)")]
    public void DuplicatedDocumentGetsANumberedName(string name, string copy)
    {
        var lesson = new LessonDocument { Name = name };
        _documents.Register(lesson);
        var duplicate = (LessonDocument)CurriculumDocumentLoader.DuplicateDocument((ICurriculumDocument)lesson)!;
        Assert.Equal(copy, duplicate.Name);
        Assert.NotEqual(lesson.ID, duplicate.ID);
        // The duplicate is not registered; that is left to the caller.
        Assert.Same(lesson, _documents.Single());
    }

    [Fact]
    public void CourseDocumentReturnsItsLessonsAndLeafLevelsDepthFirst()
    {
        // Creates and registers a level with one lesson named after it, so the names in the
        // results show which level a lesson came from.
        LevelDocument Level(string name, params LevelDocument[] children)
        {
            var lesson = new LessonDocument { Name = "in " + name };
            var level = new LevelDocument
            {
                Name = name,
                Lessons = [lesson.AsLinkT(_documents)],
                SubLevels = [.. children.Select(child => child.AsLinkT(_documents))],
            };
            _documents.Register(lesson);
            _documents.Register(level);
            return level;
        }

        // S2 is made first because it must later receive its own parent as a sub-level, which
        // closes the circle L1, S2, L1.
        var loop = Level("S2");
        var parent = Level("L1", Level("S1"), loop);
        loop.SubLevels!.Add(parent.AsLinkT(_documents));
        var course = new CourseDocument { Levels = [parent.AsLinkT(_documents), Level("L2").AsLinkT(_documents)] };
        // Sub-levels come before the lessons of the level itself, so S1 and S2 precede L1. The
        // circle adds no lesson a second time.
        Assert.Equal(["in S1", "in S2", "in L1", "in L2"], course.GetAllLessons().Select(static lesson => lesson!.Name));
        // L1 is left out because it has sub-levels. So is S2, whose one sub-level is the parent
        // that contains it.
        Assert.Equal(["S1", "L2"], course.GetAllLevels().Select(static level => level.Name));
        ClaimErrors("contains itself$");
    }

    [Fact]
    public void CurriculumDocumentLoaderSavesFilesByTypeAndId()
    {
        var root = Own(new TemporaryFolder()).Path;
        var icon = new IconDocument { ID = "cow", Description = "A cow" };
        CurriculumDocumentLoader.SaveDocument(root, icon);
        // The path is the type name as the folder and the ID as the file name.
        var file = Path.Combine(root, "Icon", "cow.json");
        Assert.Equal("A cow", ((IconDocument)CurriculumDocumentLoader.LoadDocument(file)!).Description);
        CurriculumDocumentLoader.DeleteDocument(root, icon);
        Assert.False(File.Exists(file));
    }

    /// <summary>
    /// Removes the line breaks and indents, so that the expected JSON fits on one line. The order
    /// of the members is kept, which the test of the order depends on.
    /// </summary>
    private static string Compact(ICurriculumDocument document) =>
        JToken.Parse(CurriculumDocumentLoader.SerializeDocument(document)).ToString(Formatting.None);
}
