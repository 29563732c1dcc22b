using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Songs;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Chooses the words, letters, songs or books with which the activities of a lesson are played.</summary>
internal sealed class ActivityDataBuilder(
    ContentContext context, CurriculumTable table, DocumentCatalog documents, TextCatalog texts, IReadOnlyList<TaughtWord> words,
    PhonicsDataBuilder phonics)
{
    /// <summary>The number to which the class counts, unless the lesson plan states another one.</summary>
    private const int DefaultHighestNumber = 6;

    /// <summary>The number of cards for counting the things of a unit.</summary>
    private const int ThingCards = 8;

    private readonly List<SongVariation> _songs = [.. SongSheet.ReadAll(SoundSources.Of(context)).SelectMany(static sheet => sheet.Songs)];

    /// <summary>Whether an activity plays something that belongs to a single unit, such as its rhyme or its book.</summary>
    public static bool IsOfUnit(Activity activity) => activity.Data is ActivityDataSourceType.NurseryRhymeName or ActivityDataSourceType.TopicStorybook
        or ActivityDataSourceType.Storybook2 or ActivityDataSourceType.GrowthMindset or ActivityDataSourceType.Song;

    /// <summary>Writes the entry of an activity in a lesson, with the data that it is played with.</summary>
    /// <param name="line">The line of the lesson plan, which may state the words or letters, or how many words there are.</param>
    /// <param name="dealer">Deals the unit's words to the games of the lesson.</param>
    /// <returns>Null if the unit has no finished data for the activity.</returns>
    public LessonEntry? Entry(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        switch (activity.Data)
        {
            case null:
                return entry;
            case ActivityDataSourceType.WordList:
                entry.WordListDataSource = WordList(activity, unit, line, dealer);
                return entry.WordListDataSource is null ? null : entry;
            case ActivityDataSourceType.LetsCount:
                entry.LetsCountDataSource = activity.Game == GameRules.Counting ? Numbers(CountIn(line, DefaultHighestNumber)) : Things(unit);
                return entry.LetsCountDataSource is null ? null : entry;
            case ActivityDataSourceType.LanguageRevision:
                entry.LanguageRevisionDataSource = Sentences(unit);
                return entry;
            case ActivityDataSourceType.LanguageCheck:
                entry.LanguageCheckDataSource = LanguageCheck(unit);
                return entry;
            case ActivityDataSourceType.ByeByeSong:
                entry.ByeByeSongDataSource = line.Text == "long" ? Goodbye("Long", ByeByeSongType.Long) : Goodbye("Short", ByeByeSongType.Short);
                return entry;
            case ActivityDataSourceType.PhonicsLevel:
                entry.PhonicsLevelDataSource = phonics.Letter(line, unit);
                return entry;
            case ActivityDataSourceType.PhonicsWordList:
                entry.PhonicsWordListDataSource = phonics.WordsWithSounds(activity, unit, line);
                return entry.PhonicsWordListDataSource is null ? null : entry;
            case ActivityDataSourceType.Video:
                entry.VideoDataSource = unit.Sheet.Find("film") is { } film ? Film(film) : null;
                return entry.VideoDataSource is null ? null : entry;
            case ActivityDataSourceType.URL:
                entry.UrlDataSource = unit.Sheet.Find("web book") is { } book ? WebBook(book) : null;
                return entry.UrlDataSource is null ? null : entry;
            case ActivityDataSourceType.Song:
                return unit.Sheet.Find("song") is { } song ? Entry(activity, FindSong(song)) : null;
            default:
                return unit.Sheet.Find(SourceOf(activity).Line) is { } named ? Entry(activity, FindSource(activity, named)) : null;
        }
    }

    /// <summary>An entry for each rhyme, book or song that the activity can play.</summary>
    public IEnumerable<LessonEntry> Entries(Activity activity) => activity.Data == ActivityDataSourceType.Song
        ? _songs.Select(song => Entry(activity, song))
        : SourcesOf(activity).Select(source => Entry(activity, source)).OfType<LessonEntry>();

    /// <summary>Creates a dealer for the words of a unit.</summary>
    public WordDealer Dealer(IReadOnlyList<TaughtWord> dealt) => new(
        dealt, (one, other) => ((CurriculumWordDocument)documents.Get(one.Link)).RelatedWords.Exists(related => related.ID == other.Link.ID));

    /// <summary>The name of the line in a unit that names what the activity plays, and the group of data sources to which that belongs.</summary>
    private static (string Line, string Group) SourceOf(Activity activity) => activity.Data switch
    {
        ActivityDataSourceType.NurseryRhymeName => ("rhyme", "NurseryRhyme"),
        ActivityDataSourceType.TopicStorybook => ("book", "TopicStorybook"),
        ActivityDataSourceType.Storybook2 => ("reader", "StorybookSubLevel"),
        ActivityDataSourceType.GrowthMindset => ("story", "GrowthMindset"),
        _ => throw activity.Sheet.Fault($"no lesson can play \"{activity.Sheet.Name}\", because it needs {activity.Data}"),
    };

    /// <summary>Whether a game can show a word.</summary>
    private bool IsUsable(Activity activity, TaughtWord word) =>
        !activity.Sheet.List("without").Contains(word.Text) && (activity.Game != GameRules.ShadowGame || IconBuilder.HasDistinctShadow(context, word.Row));

    /// <summary>The number at the beginning of a line, as in "6 words".</summary>
    private static int CountIn(SheetEntry line, int defaultCount) => int.TryParse(line.Text.Split(' ')[0], out var count) ? count : defaultCount;

    private IEnumerable<CurriculumTable.SourceRow> SourcesOf(Activity activity)
    {
        var group = SourceOf(activity).Group;
        return table.DataSources.Where(source => source.Group == group);
    }

    /// <summary>Writes the entry for a rhyme, a book or an animation. Returns null if it has no files yet.</summary>
    private LessonEntry? Entry(Activity activity, CurriculumTable.SourceRow source)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        switch (activity.Data)
        {
            case ActivityDataSourceType.NurseryRhymeName:
                entry.NurseryRhymeDataSource = documents.Find<NurseryRhymeDataSourceDocument>(source.Name);
                return IsWritten("Activities/NurseryRhyme/Rhymes", source.Content + ".template.") ? entry : null;
            case ActivityDataSourceType.TopicStorybook:
                entry.TopicStorybookDataSource = documents.Find<TopicStorybookActivityDataDocument>(source.Name);
                var folder = table.BookOf(source).BookFolder;
                return folder != null && context.Exists($"{BookFile.TopicFolder}/{folder}{BookFile.Ending}") ? entry : null;
            case ActivityDataSourceType.Storybook2:
                entry.Storybook2DataSource = documents.Find<Storybook2DataSourceDocument>(source.Name);
                return context.Exists($"{BookFile.LevelFolder}/{source.Content}{BookFile.Ending}") ? entry : null;
            default:
                entry.GrowthMindsetDataSource = documents.Find<GrowthMindsetDataSourceDocument>(source.Name);
                return IsWritten("Activities/GrowthMindset", source.Content + ".scene.") ? entry : null;
        }
    }

    /// <summary>Whether an asset has a source that was written by hand.</summary>
    private bool IsWritten(string folder, string namePrefix) => context.List("assets/" + folder)
        .Any(file => Path.GetFileName(file).StartsWith(namePrefix, StringComparison.Ordinal) && context.IsWritten(file));

    private CurriculumTable.SourceRow FindSource(Activity activity, SheetEntry line) =>
        SourcesOf(activity).FirstOrDefault(source => source.Name == line.Text) ?? throw line.Fault($"there is no {line.Name} \"{line.Text}\"");

    private SongVariation FindSong(SheetEntry line) =>
        _songs.Find(song => song.Path == line.Text) ?? throw line.Fault($"there is no song \"{line.Text}\"; write it as FAMILY/NAME");

    private LessonEntry Entry(Activity activity, SongVariation song) => new()
    {
        Activity = activity.Link,
        SongDataSource = documents.Add(song.Path, () => new SongsActivityDataSourceDocument
        {
            Name = song.Path,
            DisplayName = new TeachingTranslatable<string>(song.Title),
            SongID = song.Id,
            // A teacher may have to lead the song without having heard it.
            Description = texts.Format("Sing along and learn: \"{0}\"", song.Verse),
        }),
    };

    private DocumentLink<LanguageCheckActivityDataDocument> LanguageCheck(Unit unit) => documents.Add(unit.Key, () => new LanguageCheckActivityDataDocument
    {
        Name = unit.Key,
        QuestionAnswers = [.. unit.Questions],
        Structures = [.. unit.Statements],
    });

    private DocumentLink<ByeByeSongDataSourceDocument> Goodbye(string length, ByeByeSongType type) =>
        documents.Add(length.ToLowerInvariant(), () => new ByeByeSongDataSourceDocument { Name = length + " goodbye", ByeByeSongType = type });

    private DocumentLink<VideoDataSourceDocument> Film(SheetEntry line)
    {
        var (address, title) = line.Pair();
        return documents.Add(address, () => new VideoDataSourceDocument
        {
            Name = title,
            DisplayName = new TeachingTranslatable<string>(title),
            StandardDefinitionURL = address,
            HighDefinitionURL = address,
            UltraHighDefinitionURL = address,
        });
    }

    private DocumentLink<URLDataSourceDocument> WebBook(SheetEntry line)
    {
        var (address, title) = line.Pair();
        return documents.Add(address, () => new URLDataSourceDocument { Name = title, DisplayName = title, URL = address });
    }

    /// <summary>Chooses the words of a game.</summary>
    /// <returns>Null if there are too few for the shadow game or in a week of phonics. For any other game, that is reported as a problem.</returns>
    private DocumentLink<WordListDataSourceDocument>? WordList(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        IReadOnlyList<TaughtWord>? chosen = unit.Letters.Length > 0 ? phonics.WordsOf(activity, unit, line) : UnitWords(activity, unit, line, dealer);
        if (chosen == null)
            return null;
        var name = string.Join(", ", chosen.Select(static word => word.Text));
        return documents.Add(name, () => new WordListDataSourceDocument { Name = name, Words = [.. chosen.Select(static word => word.Link)] });
    }

    /// <summary>The words that a line names, or else the next ones of the unit.</summary>
    /// <returns>Null if too few of them have a shadow of their own.</returns>
    private IReadOnlyList<TaughtWord>? UnitWords(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        var rules = GameRules.Of(activity);
        IReadOnlyList<TaughtWord> chosen = TaughtWord.NamedIn(line, unit.Words);
        if (chosen.Count == 0)
        {
            // Activities on the carpet use all words of the unit, games on the screen only some.
            var isOnCarpet = activity.Game.Length == 0;
            var count = CountIn(line, isOnCarpet ? unit.Words.Count : rules.Words);
            chosen = isOnCarpet || !rules.HasChoice
                ? dealer.Take(count, word => IsUsable(activity, word))
                : dealer.TakeDissimilar(rules.MinWords, count, word => IsUsable(activity, word));
        }

        if (chosen.Count >= rules.MinWords)
            return chosen;
        if (activity.Game == GameRules.ShadowGame)
            return null;
        context.Problem(line.File, line.Line, activity.Sheet.Name, $"{unit.Key} has fewer than {rules.MinWords} words that it can offer beside each other");
        return chosen;
    }

    private DocumentLink<LetsCountDataSourceDocument> Numbers(int count)
    {
        var numbers = words
            .Where(static word => word.Row.Kind == PartOfSpeech.Number && word.Row.Level.Length > 0)
            .Take(count)
            .ToArray();
        return documents.Add($"numbers/{count}", () => new LetsCountDataSourceDocument
        {
            Name = $"Count to {count}",
            DisplayName = texts.Format("Count to {0}", $"{count}"),
            CardCount = count,
            Words = [.. numbers.Select(static word => word.Link)],
        });
    }

    /// <summary>The things of a unit that can be counted; null if there are too few.</summary>
    private DocumentLink<LetsCountDataSourceDocument>? Things(Unit unit)
    {
        const int MinThings = 3;
        var things = unit.Words
            .Where(static word => word.Row.Kind == PartOfSpeech.Noun && word.Row.Sentence.British.StartsWith("It's a", StringComparison.Ordinal))
            .ToArray();
        if (things.Length < MinThings)
            return null;
        return documents.Add($"things/{unit.Key}", () => new LetsCountDataSourceDocument
        {
            Name = unit.Sheet["title"],
            DisplayName = texts[unit.Sheet["title"]],
            CardCount = ThingCards,
            Words = [.. things.Select(static word => word.Link)],
        });
    }

    /// <summary>The sentences of a unit, each with the words that fit into it.</summary>
    private DocumentLink<LanguageRevisionDataSourceDocument> Sentences(Unit unit) => documents.Add(unit.Key, () => new LanguageRevisionDataSourceDocument
    {
        Name = unit.Key,
        Speaker = "Student",
        Question = Sentence(OpeningQuestion(unit)),
        Responses =
        [
            .. SentencesWithWords(unit).Select(pattern => new LanguageRevisionDataSourceDocument.ResponseSentence
            {
                Response = Sentence(pattern.Sentence),
                ResponseInputWords = [.. pattern.Words.Select(static word => word.Link)],
            }),
        ],
    });

    /// <summary>The answers that a unit teaches, followed by the sentences of the words that none of them is for.</summary>
    /// <remarks>If a question has the gap for the word, it takes the place of its answers.</remarks>
    private IEnumerable<(EnglishText Sentence, IEnumerable<TaughtWord> Words)> SentencesWithWords(Unit unit)
    {
        foreach (var question in unit.Taught)
        {
            foreach (var answer in question.Answers)
                yield return (question.HasGap ? question.Text : answer.Text, words.Where(word => answer.Words.Contains(word.Text)));
        }

        foreach (var pattern in unit.UnansweredWords.GroupBy(static word => word.Row.Sentence))
            yield return (pattern.Key, pattern);
    }

    /// <summary>The question that the narrator asks first: the one that all words of the unit answer, or a general one.</summary>
    private static EnglishText OpeningQuestion(Unit unit) =>
        unit.Taught is [{ HasGap: false } only] && !unit.UnansweredWords.Any() ? only.Text : EnglishText.Read(UnitQuestion.Prompt);

    private DocumentLink<SentenceDocument> Sentence(EnglishText sentence) => documents.Add(sentence.British, () => new SentenceDocument
    {
        Name = sentence.British,
        SentenceText = new(WithPlaceholder(sentence.British)) { [TeachingCulture.EnglishUs] = WithPlaceholder(sentence.American) },
    });

    private static string WithPlaceholder(string sentence) => sentence.Replace("_", "{0}", StringComparison.Ordinal);
}
