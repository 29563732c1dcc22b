using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Client.Learning;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Translatables;
using Velmont.Curriculum.Data.Utility;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the documents of the curriculum, with the sounds and pictures that belong to them.</summary>
public sealed class CurriculumStep : IContentStep
{
    public const string Table = "tables/curriculum.json";

    /// <summary>What the narrator asks before new words that are all things.</summary>
    public const string Opening = "What can you see?";

    /// <summary>What the narrator asks before new words whose sentences answer different questions.</summary>
    public const string Prompt = "Can you say this?";

    /// <summary>Marks words for which a yes-or-no question is answered with no.</summary>
    private const string NegativeTag = "negatives";

    private const int WrongWordCount = 3;

    private static readonly string[] Voices = ["Narrator", "Student", "Robot"];

    public string Name => "curriculum";

    public int Version => (SpeechClipBuilder.Version * 100) + 53;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == WordCatalog.File || file.StartsWith(LessonBuilder.Folder, StringComparison.Ordinal) ? "curriculum" : null;

    public void Run(ContentContext context)
    {
        var table = JsonConvert.DeserializeObject<CurriculumTable>(context.ReadText(Table))!.WithBooksWithoutTopic();
        var build = new Build(context, table);
        build.AddWords(WordCatalog.Read(context));
        build.AddDataSources();
        build.AddLessons();
        build.Finish();
    }

    /// <summary>One run of the step.</summary>
    private sealed class Build(ContentContext context, CurriculumTable table)
    {
        private readonly DocumentCatalog _documents = new();
        private readonly AssetMapBuilder _assets = new(context);
        private readonly VoiceBuilder _voices = new(context);
        private readonly SpellingCatalog _spelling = new(context);

        /// <summary>Sounds and questions that have their recordings.</summary>
        private readonly HashSet<string> _recorded = [];

        private readonly Dictionary<WordRow, string?> _lexicons = [];
        private readonly Dictionary<string, TaughtWord> _words = new(StringComparer.Ordinal);

        /// <summary>The questions of each unit, or of each level for words without one.</summary>
        private readonly Dictionary<string, List<DocumentLink<QuestionDocument>>> _questions = new(StringComparer.Ordinal);

        private readonly Dictionary<string, DocumentLink<StructureDocument>> _statements = new(StringComparer.Ordinal);

        private IReadOnlyList<SheetEntry> _units = [];

        public void AddWords(IReadOnlyList<WordRow> words)
        {
            _units = [.. context.List(LessonBuilder.Folder + "units").Order(StringComparer.Ordinal).Select(file => SheetEntry.Read(context, file))];
            var answeredWithNo = _units.SelectMany(static unit => unit.List("no")).ToHashSet(StringComparer.Ordinal);
            var sounds = Cultures.All.ToDictionary(
                static culture => culture, culture => _spelling.SoundsOf([.. words.Select(word => word.In(culture))], culture));
            // Developers' menus ask for some words by their ids: any will do.
            var fixedIds = table.FixedDocuments.Where(static document => document.Kind == "Word").Select(static document => document.DocumentId).ToArray();
            foreach (var (place, word) in words.Index())
            {
                var pronounced = Cultures.All.ToDictionary(static culture => culture, culture => sounds[culture][place]);
                string[] tags = answeredWithNo.Contains(word.Word) ? [NegativeTag] : [];
                _words[word.Word] = AddWord(word, pronounced, tags, fixedIds.ElementAtOrDefault(place));
            }

            // A sentence gets a card for each of its words, so each unit has sentences of its own.
            var homes = _units
                .SelectMany(static unit => unit.List("words").Select(word => (word, unit.File)))
                .DistinctBy(static home => home.word)
                .ToDictionary();
            var patterns = _words.Values.GroupBy(
                word => (Home: homes.GetValueOrDefault(word.Text, "level " + word.Row.Level), word.Row.Sentence, word.Row.Question));
            foreach (var pattern in patterns)
                AddPattern(pattern.Key.Home, pattern.Key.Sentence, pattern.Key.Question, [.. pattern]);
            foreach (var unit in _units)
                AddOwnSentences(unit);
            foreach (var culture in Cultures.All)
            {
                _voices.Say("Narrator", Opening, Opening, culture, null);
                _voices.Say("Narrator", Prompt, Prompt, culture, null);
            }

            foreach (var level in table.ProgressionLevels)
            {
                var taught = _words.Values.Where(word => word.Row.Level == level.ShortName).ToArray();
                if (taught.Length == 0)
                    context.Problem(WordCatalog.File, 0, level.ShortName, "this level has no words, and the world could not start");
                _documents.Add(level.ShortName, () => new ProgressionLevelDataDocument
                {
                    Name = level.ShortName == "Intro" ? "Introductions" : level.ShortName,
                    CoreCurriculumWords = [.. taught.Where(static word => word.Row.IsCore).Select(static word => word.Link)],
                    AllCurriculumWords = [.. taught.Select(static word => word.Link)],
                }, level.DocumentId);
            }
        }

        public void AddLessons()
        {
            var units = ReadUnits();
            var terms = Term.ReadAll(context, units);
            TaughtWord[] words = [.. _words.Values];
            var icons = new IconBuilder(context, _documents, _assets);
            var texts = new TextCatalog(context);
            var activities = new ActivityCatalog(context, table, _documents, icons, texts);
            var data = new ActivityDataBuilder(context, table, _documents, texts, words);
            var lessons = new LessonBuilder(context, _documents, texts, activities, data);
            var courses = new CourseBuilder(context, _documents, icons, texts, lessons, terms, words);
            foreach (var course in table.Courses)
            {
                var file = $"{LessonBuilder.Folder}courses/{course.Name}.txt";
                if (context.Exists(file))
                    courses.AddCourse(course, SheetEntry.Read(context, file));
            }

            new LibraryBuilder(context, _documents, icons, texts, activities, data, [.. terms.SelectMany(static term => term.Units)]).Write();
        }

        /// <summary>Null if nobody has written the book.</summary>
        private string? TitleOf(string folder, string? book) => $"{folder}/{book}{BookFile.Ending}" is var file && context.Exists(file)
            ? new BookFile(file, context.ReadText(file).Split('\n')).Title
            : null;

        /// <summary>Adds what launchers and lessons name by fixed ids.</summary>
        public void AddDataSources()
        {
            foreach (var source in table.DataSources)
            {
                // A name in code can't begin with a digit.
                var name = source.Content == "N12345" ? "One, two, three, four, five" : Names.Sentence(Names.Words(source.Content));
                switch (source.Group)
                {
                    case "NurseryRhyme":
                        _documents.Add(
                            source.Name,
                            () => new NurseryRhymeDataSourceDocument { Name = name, NurseryRhymeID = source.Content, DisplayName = new(name) },
                            source.DocumentId);
                        break;
                    case "StorybookSubLevel":
                        var level = Enum.Parse<WrenfoldStorybookSubLevel>(source.Content);
                        _documents.Add(source.Name, () => new StorybookSubLevelDataSourceDocument { Name = name, SubLevel = level }, source.DocumentId);
                        // Lessons and the library start books by documents of another kind.
                        var bookTitle = TitleOf(BookFile.LevelFolder, source.Content) ?? name;
                        _documents.Add(source.Name, () => new Storybook2DataSourceDocument { Name = name, SubLevel = level, DisplayName = new(bookTitle) });
                        break;
                    case "TopicStorybook":
                        var book = table.BookOf(source);
                        var title = TitleOf(BookFile.TopicFolder, book.BookFolder) ?? name;
                        _documents.Add(
                            source.Name,
                            () => new TopicStorybookActivityDataDocument { Name = name, BookID = book.BookId, DisplayName = new(title) },
                            source.DocumentId);
                        break;
                    default:
                        _documents.Add(
                            source.Name, () => new GrowthMindsetDataSourceDocument { Name = name, AnimationName = source.Content }, source.DocumentId);
                        break;
                }
            }

            var exclusions = table.FixedDocuments.First(static document => document.Kind == "ExclusionList");
            _documents.Add("", static () => new ExclusionListDocument { Name = "Words that no activity asks for", ExcludedWords = [] }, exclusions.DocumentId);
        }

        public void Finish()
        {
            _assets.WriteMap();
            _voices.Record();
            var writer = new DocumentSerializer(new DocumentLinkContext(), Formatting.None);
            var registry = new DocumentLinkCollection("content");
            var reader = new DocumentSerializer(new DocumentLinkContext { DocumentCollection = registry, AutoRegisterDocuments = true });
            foreach (var collection in table.Collections)
            {
                var json = writer.Write(_documents.Of(collection.Documents));
                reader.ReadCollection(json);
                context.Add("Curriculum/" + collection.AssetKey, nameof(TextAsset), Encoding.UTF8.GetBytes(json));
            }

            var validator = new DocumentValidator();
            foreach (var document in registry)
            {
                validator.Validate(document, out var faults);
                foreach (var fault in faults)
                    context.Problem(WordCatalog.File, 0, $"{document.GetType().Name} {document.Name}", fault);
            }
        }

        /// <summary>The units with words of their own, and after them the revisions.</summary>
        private List<Unit> ReadUnits()
        {
            List<Unit> units =
            [
                .. _units.Where(static sheet => sheet.Find(Unit.RevisesLine) == null).Select(sheet => new Unit(
                    Path.GetFileNameWithoutExtension(sheet.File),
                    sheet,
                    [.. sheet.List("words").Select(word => Find(sheet, word)).OfType<TaughtWord>()],
                    _questions.GetValueOrDefault(sheet.File, []),
                    _statements.TryGetValue(sheet.File, out var statement) ? [statement] : [])),
            ];
            foreach (var sheet in _units)
            {
                if (sheet.Find(Unit.RevisesLine) is { } revises)
                    units.Add(Unit.Revision(Path.GetFileNameWithoutExtension(sheet.File), sheet, Unit.Find(context, units, revises)));
            }

            return units;
        }

        private TaughtWord? Find(SheetEntry sheet, string word)
        {
            if (_words.TryGetValue(word, out var known))
                return known;
            var near = _words.Keys.MinBy(other => LevenshteinDistance.Compute(word, other));
            context.Problem(sheet.File, sheet.Find("words")!.Line, "words", $"\"{word}\" is not in words.tsv. Did you mean \"{near}\"?");
            return null;
        }

        private TaughtWord AddWord(WordRow word, Dictionary<string, string[]> sounds, string[] tags, string? id)
        {
            var phonics = new Dictionary<string, List<DocumentLink<PhonicDocument>>>();
            var shared = new Dictionary<string, DocumentLink<PhonicDocument>>(StringComparer.Ordinal);
            var spelled = Cultures.All.ToDictionary(static culture => culture, culture => _spelling.Spell(word.In(culture), sounds[culture], culture) ?? []);
            foreach (var culture in Cultures.All)
            {
                if (spelled[culture].Count == 0)
                {
                    var phonemes = string.Join(' ', sounds[culture]);
                    context.Problem(WordCatalog.File, word.Line, word.In(culture), $"{SpellingCatalog.File} does not say how its letters become {phonemes}");
                }

                phonics[culture] = [.. spelled[culture].Select(AddPhonic)];
            }

            var american = spelled[Cultures.American];
            foreach (var part in spelled[Cultures.British].Where(part => american.Any(other => (other.Letters, other.Sound) == (part.Letters, part.Sound))))
                shared[$"{part.Letters} {part.Sound}"] = AddPhonic(part);
            var text = new TeachingTranslatable<string>(word.Word);
            if (word.American != word.Word)
                text[TeachingCulture.EnglishUs] = word.American;
            var link = _documents.Add(word.Word, () => new CurriculumWordDocument
            {
                Name = word.Word,
                Tags = new TagCollection(tags),
                PartOfSpeech = word.Kind,
                Text = text,
                Phonics = new(phonics[Cultures.British]) { [TeachingCulture.EnglishUs] = phonics[Cultures.American] },
            }, id);
            var picture = IconBuilder.WordPictures + AssetHelper.SanitizeMemberName(word.Word);
            if (IconBuilder.SourceOf(context, word.Word) == null)
                context.Problem(WordCatalog.File, word.Line, word.Word, $"there is no picture {picture}");
            // The voices are American, and what sounds alike in both kinds of English is recorded once.
            var lexicons = Cultures.All.Select(culture => SpellingCatalog.Lexicon(word.Word, spelled[culture], culture)).Distinct().ToArray();
            _lexicons[word] = lexicons.Length == 1 || spelled[Cultures.British].Count == 0 ? null : lexicons[0];
            var clip = Say("Narrator", new EnglishText(word.Word, word.American), _lexicons[word]);
            _assets.Add<CurriculumWordAssetMapping>(link, new { AudioClipPath = clip, TexturePath = picture + ".png" });
            string[] parts = [.. Cultures.All.SelectMany(culture => spelled[culture]).Select(static part => $"{part.Letters} {part.Sound}").Distinct()];
            return new TaughtWord(word, link, parts, shared);
        }

        private DocumentLink<PhonicDocument> AddPhonic(SpelledSound part)
        {
            var phoneme = _documents.Add(part.Sound, () => new PhonemeDocument { Name = $"/{part.Sound}/" });
            if (_recorded.Add(part.Sound))
                _assets.Add<PhonemeAssetMapping>(phoneme, new { AudioClipPath = _voices.Sound(part.Rule) });
            return _documents.Add($"{part.Letters} {part.Sound}", () => new PhonicDocument
            {
                Name = $"{part.Letters} /{part.Sound}/",
                PhonemeDocument = phoneme,
                GraphemeDocument = _documents.Add(part.Letters, () => new GraphemeDocument { Name = part.Letters, Symbol = part.Letters }),
            });
        }

        /// <summary>Adds what the language check of a unit has beside the sentences of its words: a yes-or-no question, and a plain statement.</summary>
        private void AddOwnSentences(SheetEntry unit)
        {
            TaughtWord[] words = [.. unit.List("words").Select(_words.GetValueOrDefault).OfType<TaughtWord>()];
            if (unit.Find("say") is { } said)
                _statements[unit.File] = AddSentence($"{unit.File}/{said.Text}", said.Text, EnglishText.Read(said.Text), words);
            if (unit.Find("ask") is not { } asked)
                return;
            if (asked.Cells() is not [var question, var yes, var no])
                throw asked.Fault("it needs a question with \"_\" for the word, what is answered for yes, and what for no");
            foreach (var unknown in unit.List("no").Except(words.Select(static word => word.Text)))
                context.Problem(unit.File, unit.Find("no")!.Line, "no", $"\"{unknown}\" is not among the words of the unit");
            var key = $"{unit.File}/{question}";
            var link = _documents.Add(key, () => new QuestionDocument
            {
                Name = question,
                QuestionStructure = AddSentence(key, question, EnglishText.Read(question), words),
                AnswerStructures = [AddFixedSentence(EnglishText.Read(yes)), AddFixedSentence(EnglishText.Read(no))],
            });
            _questions[unit.File].Add(link);
        }

        /// <summary>Adds a sentence that is recorded with each of some words in place of its "_".</summary>
        private DocumentLink<StructureDocument> AddSentence(string key, string name, EnglishText sentence, IReadOnlyList<TaughtWord> words)
        {
            var slot = SlotOf(sentence.British.Split(' '));
            var structure = _documents.Add(key, () => new StructureDocument
            {
                Name = name,
                StructureWords = StructureWords(new EnglishText(WithInput(sentence.British), WithInput(sentence.American))),
                InputWords = { [slot] = [.. words.Select(static word => word.Link)] },
            });
            _assets.Add<StructureAssetMapping>(structure, new
            {
                VoiceOverStructures = Voices.SelectMany(voice => words.Select(word => new
                {
                    InputWordIds = new[] { word.Link.ID.ToString() },
                    VoiceOverType = VoiceType(voice),
                    AudioClipPaths = new[] { Say(voice, sentence.With(word.Text, word.Row.American), _lexicons[word.Row]) },
                })),
            });
            return structure;

            static string WithInput(string text) => text.Replace("_", "[input]", StringComparison.Ordinal);
        }

        /// <summary>Adds a sentence for some words, with its gapped form and the question that it answers.</summary>
        private void AddPattern(string home, EnglishText sentence, EnglishText asked, IReadOnlyList<TaughtWord> words)
        {
            var key = $"{home}/{sentence.British}/{sentence.American}/{asked.British}";
            var parts = sentence.British.Split(' ');
            var name = $"{sentence.British} ({Path.GetFileNameWithoutExtension(home)})";
            var slot = SlotOf(parts);
            var structure = AddSentence(key, name, sentence, words);
            int[] gaps = HasSecondGap(parts, slot, words) ? [slot - 1, slot] : [slot];
            _documents.Add(
                key,
                () => new ClozeStructureDocument { Name = name, Structure = structure, ClozeIndices = [.. gaps], DistractionWords = [.. WrongWords(words)] });
            var question = _documents.Add(
                key, () => new QuestionDocument { Name = name, QuestionStructure = AddFixedSentence(asked), AnswerStructures = [structure] });
            if (!_questions.TryGetValue(home, out var questions))
                _questions[home] = questions = [];
            questions.Add(question);
        }

        /// <summary>Words that a game offers beside the right one. All fit the gap, so that only the picture tells the answer.</summary>
        private string[] WrongWords(IReadOnlyList<TaughtWord> words)
        {
            var first = words[0].Row;
            // After "the" and "my" stands any noun, but "a" and "an" choose among them.
            var takesAll = first.Sentence.British.Contains(" the _", StringComparison.Ordinal)
                || first.Sentence.British.Contains(" my _", StringComparison.Ordinal);
            var fitting = _words.Values.Where(word => word.Row.Kind == first.Kind && (takesAll || word.Row.Sentence.British == first.Sentence.British));
            // The game leaves out the one that is right. A word with two spellings could stand beside itself.
            string[] wrong =
            [
                .. words.Concat(fitting.OrderBy(word => word.Row.Level != first.Level))
                    .Where(static word => word.Row.American == word.Text)
                    .Select(static word => word.Text)
                    .Distinct()
                    .Take(WrongWordCount),
            ];
            // The games with gaps ask for no words that only lessons use.
            if (first.Level.Length > 0 && wrong.Except([first.Word]).Count() < WrongWordCount - 1)
                context.Problem(WordCatalog.File, first.Line, first.Word, $"too few other words fit into \"{first.Sentence.British}\"");
            return wrong;
        }

        /// <summary>Whether the article before the word is a gap too. It is not while any of the words is taught to beginners.</summary>
        private static bool HasSecondGap(string[] parts, int slot, IReadOnlyList<TaughtWord> words) =>
            slot > 0 && parts[slot - 1] is "a" or "an" or "my" or "the" && !words.Any(static word => word.Row.Level is "Intro" or "A" or "B");

        private static int SlotOf(string[] parts) => Array.FindIndex(parts, static part => part.Contains('_', StringComparison.Ordinal));

        private static TeachingTranslatable<List<string>> StructureWords(EnglishText text) =>
            new([.. text.British.Split(' ')]) { [TeachingCulture.EnglishUs] = [.. text.American.Split(' ')] };

        /// <summary>Adds a sentence that is always the same.</summary>
        private DocumentLink<StructureDocument> AddFixedSentence(EnglishText sentence)
        {
            var isNew = _recorded.Add(sentence.British);
            var link = _documents.Add(sentence.British, () => new StructureDocument { Name = sentence.British, StructureWords = StructureWords(sentence) });
            if (isNew)
            {
                _assets.Add<StructureAssetMapping>(link, new
                {
                    VoiceOverStructures = Voices.Select(voice => new
                    {
                        VoiceOverType = VoiceType(voice),
                        AudioClipPaths = new[] { Say(voice, sentence, lexicon: null) },
                    }),
                });
            }

            return link;
        }

        /// <summary>Has a text spoken in both kinds of English, under its British name.</summary>
        private string Say(string voice, EnglishText text, string? lexicon)
        {
            // Some activities look for sentences by what they say, whatever is taught.
            if (text.American != text.British)
            {
                foreach (var culture in Cultures.All)
                    _voices.Say(voice, text.American, text.American, culture, null);
            }

            _voices.Say(voice, text.British, text.American, Cultures.American, null);
            return _voices.Say(voice, text.British, text.British, Cultures.British, lexicon);
        }

        private static string VoiceType(string voice) => "Client.Assets.Activities.VoiceOver." + voice;

        private static TeachingCulture CultureOf(string culture) => culture == Cultures.American ? TeachingCulture.EnglishUs : TeachingCulture.EnglishUk;
    }
}
