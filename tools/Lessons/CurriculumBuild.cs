/*
 * Builds the curriculum in one run: words, levels, data sources, exclusion lists, courses and the
 * library. Run calls the steps in a fixed order, since later ones read what earlier ones left in
 * shared fields: _units holds the sheets, _words the known words, and _documents, _assets and
 * _voices collect the output. Many mistakes in the content go to context.Problem and the run
 * continues, so that it can report several at once. Finish comes last, because it writes what was
 * collected and reads it back to validate it.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Client.Entities.ActivityLauncher.Requirements;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Utility;
using WrenfoldTools.Books;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Lessons;

/// <summary>Collects all documents of the curriculum during one run of <see cref="CurriculumStep"/>.</summary>
internal sealed partial class CurriculumBuild(ContentContext context, CurriculumTable table)
{
    private const string SharedShadowsFile = "rules/shared-shadows.txt";

    /// <summary>The titles of rhymes that cannot be derived from their names in code.</summary>
    private static readonly Dictionary<string, string> RhymeTitles = new()
    {
        ["HappyAndYouKnowIt"] = "If you're happy and you know it",
        ["HeadShouldersKneesAndToes"] = "Head, shoulders, knees and toes",
        ["IncyWincySpider"] = "Incy Wincy spider",
        ["N12345"] = "One, two, three, four, five",
        ["TwinkleTwinkleLittleStar"] = "Twinkle, twinkle, little star",
    };

    private readonly DocumentCatalog _documents = new();
    private readonly AssetMapBuilder _assets = new(context);
    private readonly VoiceBuilder _voices = new(context);
    private readonly SpellingCatalog _spelling = new(context);

    /// <summary>
    /// Empty until Run fills it. AddWords and ReadUnits both read it, so neither can come earlier.
    /// </summary>
    private IReadOnlyList<SheetEntry> _units = [];

    /// <summary>Adds all documents. The order determines that of the documents in the pack.</summary>
    public void Run()
    {
        // Ordinal order keeps the sequence of units the same, whatever order the files are listed
        // in and whatever the culture of the machine.
        _units = [.. context.List(UnitQuestion.Folder).Order(StringComparer.Ordinal).Select(file => context.ReadSheet(file))];
        AddWords(WordCatalog.Read(context));
        AddSentences();
        AddProgressionLevels();
        AddDataSources();
        CheckBookQuestions();
        AddExclusionLists();
        AddLessons();
        Finish();
    }

    private void AddProgressionLevels()
    {
        foreach (var level in table.ProgressionLevels)
        {
            var words = _words.Values.Where(word => word.Row.Level == level.ShortName).ToArray();
            // A level without words is reported, but its document is still added, with empty
            // lists.
            if (words.Length == 0)
                context.Problem(WordCatalog.File, 0, level.ShortName, "this level has no words, so no child could complete it");
            // The core words are a subset of all words of the level. "Intro" gets another name
            // only for display: the key and the match with the words keep the short form.
            _documents.Add(level.ShortName, () => new ProgressionLevelDataDocument
            {
                Name = level.ShortName == "Intro" ? "Introductions" : level.ShortName,
                CoreCurriculumWords = [.. words.Where(static word => word.Row.IsCore).Select(static word => word.Link)],
                AllCurriculumWords = [.. words.Select(static word => word.Link)],
            }, level.DocumentId);
        }
    }

    /// <summary>Adds the rhymes, books and animations that launchers and lessons can start.</summary>
    private void AddDataSources()
    {
        foreach (var source in table.DataSources)
            AddDataSource(source);
    }

    /// <summary>Reports questions of books that offer similar pictures. If every answer is right, they can be similar.</summary>
    private void CheckBookQuestions()
    {
        // Pages give their answers as names of pictures, so the words are keyed by their sanitised
        // text. ToDictionary throws if two words end up with the same name.
        var byPicture = _words.Values.ToDictionary(static word => AssetHelper.SanitizeMemberName(word.Text));
        foreach (var file in context.List(BookFile.TopicFolder))
        {
            foreach (var page in BookStep.Read(context, file).Pages.Where(static page => !page.AnyAnswer))
            {
                // Answers that match no word become null here and are dropped by OfType, so they
                // are not compared.
                var offered = page.Answers.Select(byPicture.GetValueOrDefault).OfType<TaughtWord>().ToArray();
                // Each word is compared with all offered words, itself included, which matters
                // only if a word is related to itself. If A, B and C are offered and A and C are
                // similar, the page gives one problem that names all three.
                if (Array.Exists(offered, word => Array.Exists(offered, other => AreSimilar(word, other))))
                    context.Problem(file, 0, string.Join(", ", page.Answers), $"{SimilarWordTable.File} keeps some of these answers apart");
            }
        }
    }

    /// <summary>Adds the lists of words that all games of the world, or only some of them, cannot ask for.</summary>
    private void AddExclusionLists()
    {
        var withSharedShadow = ReadWordsWithSharedShadow();
        // The predicate is false for each word, so the list is empty, but its document still
        // exists under the fixed id.
        AddExclusionList(RequireExclusion.GlobalGameWorldExclusionID, "Words that no activity asks for", static _ => false);
        // One reason is enough to exclude a word: the file of shared shadows names it, or
        // IconBuilder finds no distinct shadow for it.
        AddExclusionList(
            RequireExclusion.IndistinctShadowExclusionID,
            "Words without a distinct shadow",
            word => withSharedShadow.Contains(word.Word) || !IconBuilder.HasDistinctShadow(context, word));
        AddExclusionList(RequireExclusion.FishingExclusionID, "Words for every fish in the fishing game", static word => !WordCheck.SuitsFishing(word));
    }

    private HashSet<string> ReadWordsWithSharedShadow()
    {
        var words = new HashSet<string>();
        foreach (var (number, cells) in TableLines.Read(context, SharedShadowsFile))
        {
            // An unknown word is reported and still kept in the set. That has no effect, as the
            // set is only asked about words from _words.
            if (!_words.ContainsKey(cells[0]))
                context.Problem(SharedShadowsFile, number, cells[0], $"the word is not in {WordCatalog.File}");
            words.Add(cells[0]);
        }

        return words;
    }

    /// <summary>
    /// The words are picked when the document is created, so all of them must have been added by
    /// then. The name serves as the key, but the id is passed in, so renaming a list leaves its id
    /// as it is.
    /// </summary>
    private void AddExclusionList(DocumentID id, string name, Predicate<WordRow> isExcluded) => _documents.Add(name, () => new ExclusionListDocument
    {
        Name = name,
        ExcludedWords = [.. _words.Values.Where(word => isExcluded(word.Row)).Select(static word => word.Link)],
    }, id.ToString());

    private void AddDataSource(CurriculumTable.SourceRow source)
    {
        // RhymeTitles is tried first for each group, not only for rhymes; without an entry, the
        // name is derived from the content.
        var name = RhymeTitles.GetValueOrDefault(source.Content) ?? Names.Sentence(Names.Words(source.Content));
        switch (source.Group)
        {
            case "NurseryRhyme":
                _documents.Add(
                    source.Name,
                    () => new NurseryRhymeDataSourceDocument { Name = name, NurseryRhymeID = source.Content, DisplayName = new(name) },
                    source.DocumentId);
                break;
            // One source gives two documents here. Both can use source.Name as key because
            // DocumentCatalog puts the type in front of it, but ids must be unique, so only the
            // first takes the fixed id and the second derives its own.
            case "StorybookSubLevel":
                var level = Enum.Parse<WrenfoldStorybookSubLevel>(source.Content);
                _documents.Add(source.Name, () => new StorybookSubLevelDataSourceDocument { Name = name, SubLevel = level }, source.DocumentId);
                // Lessons and the library start the same book through a document of another type.
                var levelTitle = TitleOf(BookFile.LevelFolder, source.Content) ?? name;
                _documents.Add(source.Name, () => new Storybook2DataSourceDocument { Name = name, SubLevel = level, DisplayName = new(levelTitle) });
                break;
            case "TopicStorybook":
                // A book without a topic has its folder as content, and BookOf then uses that
                // folder as the id of the book too.
                var book = table.BookOf(source);
                var topicTitle = TitleOf(BookFile.TopicFolder, book.BookFolder) ?? name;
                _documents.Add(
                    source.Name,
                    () => new TopicStorybookActivityDataDocument { Name = name, BookID = book.BookId, DisplayName = new(topicTitle) },
                    source.DocumentId);
                break;
            case "GrowthMindset":
                _documents.Add(source.Name, () => new GrowthMindsetDataSourceDocument { Name = name, AnimationName = source.Content }, source.DocumentId);
                break;
            default:
                // An unknown group stops the run, unlike the mistakes that are only reported as
                // problems.
                throw new ContentException($"there is no group of data sources \"{source.Group}\"", CurriculumStep.Table);
        }
    }

    /// <summary>The title of a book; null if it has not been written yet.</summary>
    private string? TitleOf(string folder, string? book)
    {
        // For a topic without a book, the name is null and the path has only the ending after the
        // slash.
        var file = $"{folder}/{book}{BookFile.Ending}";
        return context.Exists(file) ? BookStep.Read(context, file).Title : null;
    }

    private void AddLessons()
    {
        var units = ReadUnits();
        var terms = Term.ReadAll(context, units);
        TaughtWord[] words = [.. _words.Values];
        var icons = new IconBuilder(context, _documents, _assets);
        // The courses and the library share this catalog, so its check at the end has to wait
        // until both are done.
        var texts = new TextCatalog(context);
        var activities = new ActivityCatalog(context, table, _documents, icons, texts);
        var examples = new SoundExamples(context, words);
        GameRules.Check(context, table);
        var phonics = new PhonicsDataBuilder(context, _documents, words, examples);
        var data = new ActivityDataBuilder(context, table, _documents, texts, words, phonics);
        var lessons = new LessonBuilder(context, _documents, texts, activities, data);
        var courses = new CourseBuilder(context, _documents, icons, texts, lessons, terms, words, examples);
        foreach (var course in table.Courses)
        {
            var file = $"{LessonBuilder.Folder}courses/{course.Name}.txt";
            // A course of the table that has no sheet is skipped without a problem.
            if (context.Exists(file))
                courses.AddCourse(course, context.ReadSheet(file));
        }

        var entryIcons = new LibraryIcons(context, table, _documents, icons);
        new LibraryBuilder(context, _documents, icons, entryIcons, texts, activities, data, phonics, [.. terms.SelectMany(static term => term.Units)]).Write();
        // A mistake in a plan can leave out lessons, whose translations would then seem to be of no use.
        if (context.Problems.Count == 0)
            texts.Check();
    }

    /// <summary>The units with words of their own, followed by the revisions, which refer to them.</summary>
    private List<Unit> ReadUnits()
    {
        // ToList completes this pass before the next one looks up units. If b revises a, the
        // sheets a, b and c give the order a, c, b. The list grows during the second pass, so a
        // revision is looked up among earlier revisions too.
        var units = _units.Where(static sheet => sheet.Find(Unit.RevisesLine) == null).Select(ReadUnit).ToList();
        foreach (var sheet in _units)
        {
            if (sheet.Find(Unit.RevisesLine) is { } revises)
                units.Add(Unit.Revision(Path.GetFileNameWithoutExtension(sheet.File), sheet, Unit.Find(context, units, revises)));
        }

        return units;
    }

    /// <summary>
    /// Words that are not in _words are reported by FindWord and left out of the unit. The sheet
    /// must have an entry in _questions, since the indexer throws without one, while a missing
    /// statement only gives an empty list.
    /// </summary>
    private Unit ReadUnit(SheetEntry sheet)
    {
        var questions = UnitQuestion.ReadAll(sheet);
        return new Unit(
            Path.GetFileNameWithoutExtension(sheet.File),
            sheet,
            [.. sheet.List("words").Select(word => FindWord(sheet, word)).OfType<TaughtWord>()],
            _questions[sheet.File],
            _statements.TryGetValue(sheet.File, out var statement) ? [statement] : [])
        {
            Taught = questions,
            Asked = [.. questions.Select(question => AskedQuestion.From(question, _words))],
        };
    }

    private TaughtWord? FindWord(SheetEntry unit, string word)
    {
        if (_words.TryGetValue(word, out var known))
            return known;
        // The closest match only serves the message; it never replaces the unknown word, for which
        // the method returns null.
        var similar = LevenshteinDistance.GetClosestMatch(word, _words.Keys);
        // The line "words" must exist, because the word was read from it.
        context.Problem(unit.File, unit.Find("words")!.Line, "words", $"\"{word}\" is not in {WordCatalog.File}. Did you mean \"{similar}\"?");
        return null;
    }

    /// <summary>Writes the collections of documents, reads them in the way the program does, and validates the result.</summary>
    private void Finish()
    {
        // The map and the recordings are made from what has been collected up to here, so all
        // assets and clips must be added before.
        _assets.WriteMap();
        _voices.Record();
        var writer = new DocumentSerializer(new DocumentLinkContext(), Formatting.None);
        var registry = new DocumentLinkCollection("content");
        var reader = new DocumentSerializer(new DocumentLinkContext { DocumentCollection = registry, AutoRegisterDocuments = true });
        // A document whose type is named by none of the collections is neither written nor
        // validated.
        foreach (var collection in table.Collections)
        {
            var json = writer.Write(_documents.Of(collection.Documents));
            // Reading registers the documents in the registry. All collections are read before
            // validation starts, which therefore judges what the written text gives back and not
            // the objects built in memory.
            reader.ReadCollection(json);
            context.Add("Curriculum/" + collection.AssetKey, nameof(TextAsset), Encoding.UTF8.GetBytes(json));
        }

        var validator = new DocumentValidator();
        foreach (var document in registry)
        {
            validator.Validate(document, out var faults);
            // Most documents are made from several files of the curriculum.
            var source = document is CurriculumWordDocument ? WordCatalog.File : "curriculum";
            foreach (var fault in faults)
                context.Problem(source, 0, $"{document.GetType().Name} {document.Name}", fault);
        }
    }
}
