using System;
using System.Collections.Generic;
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
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the documents of the curriculum, with the sounds and pictures that belong to them.</summary>
public sealed class CurriculumStep : IContentStep
{
    private const string Table = "tables/curriculum.json";
    private const string Pictures = "Activities/Common/Content/Pictures/";

    private static readonly string[] Voices = ["Narrator", "Student", "Robot"];
    private static readonly string[] PictureEndings = [".svg", ".png", ".jpg"];

    public string Name => "curriculum";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == WordBook.File ? file : null;

    public void Run(ContentContext context)
    {
        var table = JsonConvert.DeserializeObject<CurriculumTable>(context.ReadText(Table))!;
        var build = new Build(context, table);
        build.AddWords(WordBook.Read(context));
        build.AddDataSources();
        build.Finish();
    }

    /// <summary>One run of the step.</summary>
    private sealed class Build(ContentContext context, CurriculumTable table)
    {
        private readonly DocumentBook _documents = new();
        private readonly AssetBook _assets = new(context);
        private readonly VoiceBook _voices = new(context);
        private readonly SpellingBook _spelling = new(context);

        /// <summary>Sounds and questions that have their recordings.</summary>
        private readonly HashSet<string> _recorded = [];

        public void AddWords(IReadOnlyList<WordRow> words)
        {
            var sounds = Cultures.All.ToDictionary(
                static culture => culture, culture => SpellingBook.Pronounce([.. words.Select(word => word.In(culture))], culture));
            // Developers' menus ask for some words by their ids: any will do.
            var fixedIds = table.FixedDocuments.Where(static document => document.Kind == "Word").Select(static document => document.DocumentId).ToArray();
            var links = new Dictionary<WordRow, DocumentLink<CurriculumWordDocument>>();
            var lexicons = new Dictionary<WordRow, string>();
            foreach (var (place, word) in words.Index())
            {
                lexicons[word] = _spelling.Lexicon(word.Word, sounds[Cultures.British][place]);
                links[word] = AddWord(word, Cultures.All.ToDictionary(static culture => culture, culture => sounds[culture][place]), lexicons[word], fixedIds.ElementAtOrDefault(place));
            }

            foreach (var pattern in words.GroupBy(static word => (word.Level, word.Sentence)))
                AddPattern(pattern.Key.Level, pattern.Key.Sentence, [.. pattern], words, links, lexicons);
            foreach (var level in table.ProgressionLevels)
            {
                var taught = words.Where(word => word.Level == level.ShortName).ToArray();
                if (taught.Length == 0)
                    context.Problem(WordBook.File, 0, level.ShortName, "this level has no words, and the world could not start");
                _documents.Add(level.ShortName, () => new ProgressionLevelDataDocument
                {
                    Name = level.ShortName == "Intro" ? "Introductions" : level.ShortName,
                    CoreCurriculumWords = [.. taught.Where(static word => word.IsCore).Select(word => links[word])],
                    AllCurriculumWords = [.. taught.Select(word => links[word])],
                }, level.DocumentId);
            }
        }

        /// <summary>Adds what launchers and lessons name by fixed ids.</summary>
        public void AddDataSources()
        {
            foreach (var source in table.DataSources)
            {
                var name = Names.Sentence(Names.Words(source.Content));
                switch (source.Group)
                {
                    case "NurseryRhyme":
                        _documents.Add(source.Name, () => new NurseryRhymeDataSourceDocument { Name = name, NurseryRhymeID = source.Content, DisplayName = new(name) }, source.DocumentId);
                        break;
                    case "StorybookSubLevel":
                        _documents.Add(source.Name, () => new StorybookSubLevelDataSourceDocument { Name = name, SubLevel = Enum.Parse<WrenfoldStorybookSubLevel>(source.Content) }, source.DocumentId);
                        break;
                    case "TopicStorybook":
                        var book = table.Topics.First(topic => topic.Name == source.Content).BookId;
                        _documents.Add(source.Name, () => new TopicStorybookActivityDataDocument { Name = name, BookID = book, DisplayName = new(name) }, source.DocumentId);
                        break;
                    default:
                        _documents.Add(source.Name, () => new GrowthMindsetDataSourceDocument { Name = name, AnimationName = source.Content }, source.DocumentId);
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
            var writer = new DocumentSerializer(new DocumentLinkContext());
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
                    context.Problem(WordBook.File, 0, $"{document.GetType().Name} {document.Name}", fault);
            }
        }

        private static string SentenceWith(string sentence, string word) => sentence.Replace("_", word, StringComparison.Ordinal);

        private DocumentLink<CurriculumWordDocument> AddWord(WordRow word, Dictionary<string, string[]> sounds, string lexicon, string? id)
        {
            var phonics = new TeachingTranslatable<List<DocumentLink<PhonicDocument>>>();
            foreach (var culture in Cultures.All)
            {
                if (_spelling.Spell(word.In(culture), sounds[culture]) is { } spelled)
                    phonics[CultureOf(culture)] = [.. spelled.Select(AddPhonic)];
                else
                    context.Problem(WordBook.File, word.Line, word.In(culture), $"{SpellingBook.File} does not say how its letters become {string.Join(' ', sounds[culture])}");
            }

            var text = new TeachingTranslatable<string>(word.Word);
            if (word.American != word.Word)
                text[TeachingCulture.EnglishUs] = word.American;
            var link = _documents.Add(word.Word, () => new CurriculumWordDocument { Name = word.Word, PartOfSpeech = word.Kind, Text = text, Phonics = phonics }, id);
            var picture = Pictures + AssetHelper.SanitizeMemberName(word.Word);
            if (!Array.Exists(PictureEndings, ending => context.Exists($"assets/{picture}{ending}")))
                context.Problem(WordBook.File, word.Line, word.Word, $"there is no picture {picture}");
            _assets.Add<CurriculumWordAssetMapping>(link, new { AudioClipPath = Say("Narrator", word.Word, word, static text => text, lexicon), TexturePath = picture + ".png" });
            return link;
        }

        private DocumentLink<PhonicDocument> AddPhonic(SpelledSound part)
        {
            var phoneme = _documents.Add(part.Sound, () => new PhonemeDocument { Name = $"/{part.Sound}/" });
            if (_recorded.Add(part.Sound))
                _assets.Add<PhonemeAssetMapping>(phoneme, new { AudioClipPath = _voices.Sound(part.Speech) });
            return _documents.Add($"{part.Letters} {part.Sound}", () => new PhonicDocument
            {
                Name = $"{part.Letters} /{part.Sound}/",
                PhonemeDocument = phoneme,
                GraphemeDocument = _documents.Add(part.Letters, () => new GraphemeDocument { Name = part.Letters, Symbol = part.Letters }),
            });
        }

        /// <summary>Adds a sentence for some words of a level, with its gapped form and the question that it answers.</summary>
        private void AddPattern(
            string level,
            string sentence,
            IReadOnlyList<WordRow> words,
            IReadOnlyList<WordRow> allWords,
            Dictionary<WordRow, DocumentLink<CurriculumWordDocument>> links,
            Dictionary<WordRow, string> lexicons)
        {
            var (key, parts) = ($"{level}/{sentence}", sentence.Split(' '));
            var slot = Array.IndexOf(parts, "_");
            var structure = _documents.Add(key, () => new StructureDocument
            {
                Name = $"{sentence} ({level})",
                StructureWords = new([.. parts.Select(static part => part == "_" ? "[input]" : part)]),
                InputWords = { [slot] = [.. words.Select(word => links[word])] },
            });
            _assets.Add<StructureAssetMapping>(structure, new
            {
                VoiceOverStructures = Voices.SelectMany(voice => words.Select(word => new
                {
                    InputWordIds = new[] { links[word].ID.ToString() },
                    VoiceOverType = VoiceType(voice),
                    AudioClipPaths = new[] { Say(voice, SentenceWith(sentence, word.Word), word, text => SentenceWith(sentence, text), lexicons[word]) },
                })),
            });

            // Wrong words are of another kind, or of another level: no two answers are right.
            var wrong = allWords.Where(word => word.Level != level && word.Sentence != sentence).Take(3).Select(static word => word.Word);
            _documents.Add(key, () => new ClozeStructureDocument { Name = $"{sentence} ({level})", Structure = structure, ClozeIndices = [slot], DistractionWords = [.. wrong] });
            _documents.Add(key, () => new QuestionDocument { Name = $"{sentence} ({level})", QuestionStructure = AddQuestion(parts[0]), AnswerStructures = [structure] });
        }

        private DocumentLink<StructureDocument> AddQuestion(string answerStart)
        {
            var question = answerStart == "They're" ? "What are they?" : "What is it?";
            var isNew = _recorded.Add(question);
            var link = _documents.Add(question, () => new StructureDocument { Name = question, StructureWords = new([.. question.Split(' ')]) });
            if (isNew)
            {
                _assets.Add<StructureAssetMapping>(link, new
                {
                    VoiceOverStructures = Voices.Select(voice => new
                    {
                        VoiceOverType = VoiceType(voice),
                        AudioClipPaths = new[] { Cultures.All.Select(culture => _voices.Say(voice, question, question, culture, null)).Last() },
                    }),
                });
            }

            return link;
        }

        private string Say(string voice, string name, WordRow word, Func<string, string> text, string lexicon)
        {
            _voices.Say(voice, name, text(word.American), Cultures.American, null);
            return _voices.Say(voice, name, text(word.Word), Cultures.British, lexicon);
        }

        private static string VoiceType(string voice) => "Client.Assets.Activities.VoiceOver." + voice;

        private static TeachingCulture CultureOf(string culture) => culture == Cultures.American ? TeachingCulture.EnglishUs : TeachingCulture.EnglishUk;
    }

    private sealed record CurriculumTable(
        IReadOnlyList<LevelRow> ProgressionLevels, IReadOnlyList<CollectionRow> Collections, IReadOnlyList<SourceRow> DataSources,
        IReadOnlyList<TopicRow> Topics, IReadOnlyList<FixedRow> FixedDocuments);

    private sealed record LevelRow(string DocumentId, string ShortName);

    private sealed record CollectionRow(string AssetKey, IReadOnlyList<string> Documents);

    private sealed record SourceRow(string Name, string DocumentId, string Group, string Content);

    private sealed record TopicRow(string Name, string BookId);

    private sealed record FixedRow(string Kind, string DocumentId);
}
