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
    SoundExamples examples)
{
    private const string ShadowGame = "MatchUpShadows";
    private const string SoundSort = "SoundSort";
    private const string PhonicsRevision = "PhonicsRevision";

    /// <summary>The number of words for a game, unless the game states another one.</summary>
    private const int DefaultWords = 4;

    /// <summary>The number of words that a game needs at least, unless the game states another one.</summary>
    private const int DefaultMinWords = 3;

    /// <summary>The number to which the class counts, unless the lesson plan states another one.</summary>
    private const int DefaultHighestNumber = 6;

    private const int MaxNumbers = 10;

    /// <summary>The number of cards for counting the things of a unit.</summary>
    private const int ThingCards = 8;

    /// <summary>The number of cards in phonics revision.</summary>
    private const int RevisionCards = 4;

    /// <summary>The number of words for which sound sort has room behind each letter.</summary>
    private const int WordsInRow = 3;

    /// <summary>The games in which nobody has to find the picture of a word, so that similar words may meet.</summary>
    private static readonly string[] GamesWithoutChoice = ["BalloonPop", "SameOrDifferent"];

    /// <summary>The number of words for games that get more than <see cref="DefaultWords"/>.</summary>
    private static readonly Dictionary<string, int> UsualWords = new()
    {
        ["MiniMemory"] = 6,
        ["MatchMasterWords"] = 5,
    };

    /// <summary>The minimum number of words for games that need more than <see cref="DefaultMinWords"/>.</summary>
    private static readonly Dictionary<string, int> MinWords = new()
    {
        ["MiniMemory"] = 4,
        ["MatchMasterWords"] = 4,
        [ShadowGame] = 4,
        ["MatchUpSlices"] = 4,
        ["FinishThePattern"] = 4,
        ["MemoryMatch"] = 4,
        [PhonicsRevision] = 4,
    };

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
                entry.LetsCountDataSource = activity.Game == "LetsCount" ? Numbers(CountIn(line, DefaultHighestNumber)) : Things(unit);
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
                entry.PhonicsLevelDataSource = Letter(Letters(line, unit)[0][0]);
                return entry;
            case ActivityDataSourceType.PhonicsWordList:
                // Nobody can sort c and k by ear.
                if (activity.Game == SoundSort && Letters(line, unit) is [var one, var other] && LetterSounds.SoundAlike(one, other))
                    return null;
                entry.PhonicsWordListDataSource = LetterWords(activity, Letters(line, unit), line);
                return entry;
            case ActivityDataSourceType.Video:
                entry.VideoDataSource = unit.Sheet.Find("film") is { } film ? Film(film) : null;
                return entry.VideoDataSource is null ? null : entry;
            case ActivityDataSourceType.URL:
                entry.UrlDataSource = unit.Sheet.Find("web book") is { } book ? WebBook(book) : null;
                return entry.UrlDataSource is null ? null : entry;
            case ActivityDataSourceType.Song:
                return unit.Sheet.Find("song") is { } song ? Entry(activity, FindSong(song)) : null;
            default:
                var source = table.DataSources.FirstOrDefault(source => source.Name == unit.Sheet[LineOf(activity)]);
                return source == null ? null : Entry(activity, source);
        }
    }

    /// <summary>An entry for each rhyme, book or song that the activity can play.</summary>
    public IEnumerable<LessonEntry> Entries(Activity activity) => activity.Data == ActivityDataSourceType.Song
        ? _songs.Select(song => Entry(activity, song))
        : table.DataSources.Select(source => Entry(activity, source)).OfType<LessonEntry>();

    public DocumentLink<PhonicsLevelDataSourceDocument> Letter(char letter) => documents.Add($"{letter}", () => new PhonicsLevelDataSourceDocument
    {
        Name = $"{letter}",
        PhonicsLevel = Enum.Parse<WrenfoldPhonicsLevel>($"{letter}", ignoreCase: true),
    });

    /// <summary>Creates a dealer for the words of a unit.</summary>
    public WordDealer Dealer(IReadOnlyList<TaughtWord> dealt) => new(
        dealt, (one, other) => ((CurriculumWordDocument)documents.Get(one.Link)).RelatedWords.Exists(related => related.ID == other.Link.ID));

    public int MinWordsOf(Activity activity) => MinWords.GetValueOrDefault(activity.Game, DefaultMinWords);

    /// <summary>The name of the line in a unit that names what the activity plays.</summary>
    private static string LineOf(Activity activity) => activity.Data switch
    {
        ActivityDataSourceType.NurseryRhymeName => "rhyme",
        ActivityDataSourceType.TopicStorybook => "book",
        ActivityDataSourceType.Storybook2 => "reader",
        _ => "story",
    };

    /// <summary>Whether a game can show a word.</summary>
    private bool IsUsable(Activity activity, TaughtWord word) =>
        !activity.Sheet.List("without").Contains(word.Text) && (activity.Game != ShadowGame || HasDistinctShadow(word));

    /// <summary>Whether a word can be recognised by the shadow of its picture. Those of numbers, colours, playing children and collages look alike.</summary>
    private bool HasDistinctShadow(TaughtWord word) => word.Row.Kind is not (PartOfSpeech.Number or PartOfSpeech.Adjective or PartOfSpeech.Verb)
        && IconBuilder.SourceOf(context, word.Text)?.EndsWith(CollageStep.Ending, StringComparison.Ordinal) != true;

    /// <summary>The number at the beginning of a line, as in "6 words".</summary>
    private static int CountIn(SheetEntry line, int defaultCount) => int.TryParse(line.Text.Split(' ')[0], out var count) ? count : defaultCount;

    /// <summary>The letters that a line of a phonics plan selects; by default all letters of the week.</summary>
    private static string[] Letters(SheetEntry line, Unit unit) => line.Text switch
    {
        "first" => unit.Letters[..1],
        "second" => unit.Letters[1..],
        "with earlier" => [.. unit.Letters, .. unit.EarlierLetters],
        { Length: 1 } letter => [letter],
        _ => unit.Letters,
    };

    /// <summary>Writes the entry for a rhyme, a book or an animation. Returns null if it belongs to another activity or has no files yet.</summary>
    private LessonEntry? Entry(Activity activity, CurriculumTable.SourceRow source)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        switch (activity.Data, source.Group)
        {
            case (ActivityDataSourceType.NurseryRhymeName, "NurseryRhyme"):
                entry.NurseryRhymeDataSource = documents.Find<NurseryRhymeDataSourceDocument>(source.Name);
                return IsWritten("Activities/NurseryRhyme/Rhymes", source.Content + ".template.") ? entry : null;
            case (ActivityDataSourceType.TopicStorybook, "TopicStorybook"):
                entry.TopicStorybookDataSource = documents.Find<TopicStorybookActivityDataDocument>(source.Name);
                var folder = table.BookOf(source).BookFolder;
                return folder != null && context.Exists($"{BookFile.TopicFolder}/{folder}{BookFile.Ending}") ? entry : null;
            case (ActivityDataSourceType.Storybook2, "StorybookSubLevel"):
                entry.Storybook2DataSource = documents.Find<Storybook2DataSourceDocument>(source.Name);
                return context.Exists($"{BookFile.LevelFolder}/{source.Content}{BookFile.Ending}") ? entry : null;
            case (ActivityDataSourceType.GrowthMindset, "GrowthMindset"):
                entry.GrowthMindsetDataSource = documents.Find<GrowthMindsetDataSourceDocument>(source.Name);
                return IsWritten("Activities/GrowthMindset", source.Content + ".scene.") ? entry : null;
            default:
                return null;
        }
    }

    /// <summary>Whether an asset has a source that was written by hand.</summary>
    private bool IsWritten(string folder, string namePrefix) => context.List("assets/" + folder)
        .Any(file => Path.GetFileName(file).StartsWith(namePrefix, StringComparison.Ordinal) && context.IsWritten(file));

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

    /// <summary>Chooses the words of a game. Returns null if the unit has too few.</summary>
    private DocumentLink<WordListDataSourceDocument>? WordList(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        IReadOnlyList<TaughtWord>? chosen = unit.Letters.Length > 0 ? PhonicsWords(activity, unit, line) : UnitWords(activity, unit, line, dealer);
        if (chosen == null)
            return null;
        var name = string.Join(", ", chosen.Select(static word => word.Text));
        return documents.Add(name, () => new WordListDataSourceDocument { Name = name, Words = [.. chosen.Select(static word => word.Link)] });
    }

    /// <summary>The words that a line names, or else the next ones of the unit.</summary>
    /// <returns>Null if too few of them have a shadow of their own.</returns>
    private IReadOnlyList<TaughtWord>? UnitWords(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        var minCount = MinWordsOf(activity);
        var named = line.Text.Split(',', StringSplitOptions.TrimEntries);
        IReadOnlyList<TaughtWord> chosen = [.. unit.Words.Where(word => named.Contains(word.Text))];
        if (chosen.Count == 0)
        {
            // Activities on the carpet use all words of the unit, games on the screen only some.
            var isOnCarpet = activity.Game.Length == 0;
            var count = CountIn(line, isOnCarpet ? unit.Words.Count : UsualWords.GetValueOrDefault(activity.Game, DefaultWords));
            chosen = isOnCarpet || GamesWithoutChoice.Contains(activity.Game)
                ? dealer.Take(count, word => IsUsable(activity, word))
                : dealer.TakeDissimilar(minCount, count, word => IsUsable(activity, word));
        }

        if (chosen.Count >= minCount)
            return chosen;
        if (activity.Game == ShadowGame)
            return null;
        context.Problem(line.File, line.Line, activity.Sheet.Name, $"{unit.Key} has fewer than {minCount} words that it can offer beside each other");
        return chosen;
    }

    /// <summary>The words that a line of a phonics plan names, or else those that children build that week or that begin with its letters.</summary>
    /// <returns>Null if there are too few.</returns>
    private TaughtWord[]? PhonicsWords(Activity activity, Unit unit, SheetEntry line)
    {
        var named = line.Text.Split(',', StringSplitOptions.TrimEntries);
        var chosen = words.Where(word => named.Contains(word.Text)).ToArray();
        if (activity.Game == "WordbuildingCheck")
        {
            foreach (var word in chosen)
            {
                if (LetterSounds.UnknownPart(word, unit.KnownParts) is { } unknown)
                    context.Problem(line.File, line.Line, word.Text, unknown);
            }
        }

        if (chosen.Length == 0)
            chosen = activity.Game == "PhonicsCheck" ? [.. unit.Letters.SelectMany(WordsBeginningWith)] : [.. unit.BuiltWords];
        return chosen.Length < MinWordsOf(activity) ? null : chosen;
    }

    private IEnumerable<TaughtWord> WordsBeginningWith(string letters) =>
        examples.Of(letters).Where(word => LetterSounds.BeginsWith(word, letters));

    private DocumentLink<LetsCountDataSourceDocument> Numbers(int count)
    {
        var numbers = words
            .Where(static word => word.Row.Kind == PartOfSpeech.Number && word.Row.Level.Length > 0)
            .Take(Math.Min(count, MaxNumbers))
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

    /// <summary>Chooses words in which the sounds of some letters are heard.</summary>
    private DocumentLink<PhonicsWordListDataSourceDocument> LetterWords(Activity activity, string[] letters, SheetEntry line)
    {
        var wordsOfEach = activity.Game switch
        {
            SoundSort => WordsInRow,
            PhonicsRevision => Math.Max(1, RevisionCards / letters.Length),
            _ => SoundExamples.MaxWords,
        };

        // Sound sort has a row for each letter, so a word must not have the sounds of two letters.
        var otherSounds = activity.Game == SoundSort ? letters : [];
        var chosen = letters
            .SelectMany(letter => examples.Of(letter, wordsOfEach, otherSounds).Select(word => (Letter: letter, Word: word)))
            .DistinctBy(static pair => pair.Word)
            .Select(static pair => new WordWithPhonic { Word = pair.Word.Link, Phonic = pair.Word.Phonics[LetterSounds.Of(pair.Letter)] })
            .ToList();
        if (chosen.Count < MinWordsOf(activity))
        {
            var wanted = string.Join(" or ", letters);
            context.Problem(line.File, line.Line, activity.Sheet.Name, $"only {chosen.Count} words have the sound of {wanted} in all kinds of English");
        }

        var key = string.Join('-', letters) + (wordsOfEach == SoundExamples.MaxWords ? "" : "/" + activity.Game);
        return documents.Add(key, () => new PhonicsWordListDataSourceDocument { Name = string.Join(" and ", letters), Words = chosen });
    }
}
