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

/// <summary>Finds what the activities of a lesson are played with.</summary>
internal sealed class ActivityDataBuilder(
    ContentContext context, CurriculumTable table, DocumentCatalog documents, TextCatalog texts, IReadOnlyList<TaughtWord> words)
{
    private const string Shadows = "MatchUpShadows";

    private const int UsualWords = 4;
    private const int MostNumbers = 10;

    /// <summary>How many cards phonics revision shows.</summary>
    private const int RevisionCards = 4;

    /// <summary>How many words sound sort has room for behind each letter.</summary>
    private const int WordsInRow = 3;

    /// <summary>Games that need more words than the usual three.</summary>
    private static readonly Dictionary<string, int> LeastWords = new()
    {
        ["MiniMemory"] = 6,
        ["MatchMasterWords"] = 5,
        [Shadows] = 4,
        ["MatchUpSlices"] = 4,
        ["FinishThePattern"] = 4,
        ["MemoryMatch"] = 4,
        ["PhonicsRevision"] = 4,
    };

    private readonly List<SongVariation> _songs = [.. SongSheet.ReadAll(SoundSources.Of(context)).SelectMany(static sheet => sheet.Songs)];

    /// <summary>Whether the activity plays something that belongs to one unit only, as its rhyme or its book.</summary>
    public static bool IsOfUnit(Activity activity) => activity.Data is ActivityDataSourceType.NurseryRhymeName or ActivityDataSourceType.TopicStorybook
        or ActivityDataSourceType.Storybook2 or ActivityDataSourceType.GrowthMindset or ActivityDataSourceType.Song;

    /// <param name="activity">What is played.</param>
    /// <param name="unit">What it is about.</param>
    /// <param name="line">How many words or which letters it gets, or the words and letters themselves.</param>
    /// <param name="dealer">Has the words that had no turn yet.</param>
    /// <returns>Null if the unit has nothing that is finished for this activity.</returns>
    public LessonEntry? Entry(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        switch (activity.Data)
        {
            case null:
                return entry;
            case ActivityDataSourceType.WordList
                when activity.Plays == Shadows && unit.Words.Count(word => IsUsable(activity, word)) < LeastWordsOf(activity):
                return null;
            case ActivityDataSourceType.WordList when unit.Letters.Length > 0:
                if (PhonicsWords(activity, unit, line) is not { } chosen)
                    return null;
                entry.WordListDataSource = Words(chosen);
                return entry;
            case ActivityDataSourceType.WordList:
                entry.WordListDataSource = WordList(activity, unit, line, dealer);
                return entry;
            case ActivityDataSourceType.LetsCount:
                entry.LetsCountDataSource = activity.Plays == "LetsCount" ? Numbers(Count(line, UsualWords + 2)) : Things(unit);
                return entry.LetsCountDataSource is null ? null : entry;
            case ActivityDataSourceType.LanguageRevision:
                entry.LanguageRevisionDataSource = Sentences(unit);
                return entry;
            case ActivityDataSourceType.LanguageCheck:
                entry.LanguageCheckDataSource =
                    documents.Add(unit.Key, () => new LanguageCheckActivityDataDocument
                    {
                        Name = unit.Key,
                        QuestionAnswers = [.. unit.Questions],
                        Structures = [.. unit.Statements],
                    });
                return entry;
            case ActivityDataSourceType.ByeByeSong:
                entry.ByeByeSongDataSource = line.Text == "long"
                    ? documents.Add("long", static () => new ByeByeSongDataSourceDocument { Name = "Long goodbye", ByeByeSongType = ByeByeSongType.Long })
                    : documents.Add("short", static () => new ByeByeSongDataSourceDocument { Name = "Short goodbye", ByeByeSongType = ByeByeSongType.Short });
                return entry;
            case ActivityDataSourceType.PhonicsLevel:
                entry.PhonicsLevelDataSource = Letter(Letters(line, unit)[0][0]);
                return entry;
            // Nobody can sort c and k by ear.
            case ActivityDataSourceType.PhonicsWordList
                when activity.Plays == "SoundSort" && Letters(line, unit) is [var one, var other] && LetterSounds.SoundAlike(one, other):
                return null;
            case ActivityDataSourceType.PhonicsWordList:
                entry.PhonicsWordListDataSource = LetterWords(activity, Letters(line, unit), line);
                return entry;
            case ActivityDataSourceType.Video:
                return unit.Sheet.Find("film") is { } film ? new LessonEntry { Activity = activity.Link, VideoDataSource = Film(film) } : null;
            case ActivityDataSourceType.URL:
                return unit.Sheet.Find("web book") is { } book ? new LessonEntry { Activity = activity.Link, UrlDataSource = WebBook(book) } : null;
            case ActivityDataSourceType.Song:
                return unit.Sheet.Find("song") is { } song ? Entry(activity, FindSong(song)) : null;
            default:
                return table.DataSources.FirstOrDefault(source => source.Name == unit.Sheet[FieldOf(activity)]) is { } finished
                    ? Entry(activity, finished)
                    : null;
        }
    }

    /// <summary>All rhymes, books or songs that the activity could play.</summary>
    public IEnumerable<LessonEntry> Entries(Activity activity) => activity.Data == ActivityDataSourceType.Song
        ? _songs.Select(song => Entry(activity, song))
        : table.DataSources.Select(source => Entry(activity, source)).OfType<LessonEntry>();

    public DocumentLink<PhonicsLevelDataSourceDocument> Letter(char letter) => documents.Add($"{letter}", () => new PhonicsLevelDataSourceDocument
    {
        Name = $"{letter}",
        PhonicsLevel = Enum.Parse<WrenfoldPhonicsLevel>($"{letter}", ignoreCase: true),
    });

    public int LeastWordsOf(Activity activity) => LeastWords.GetValueOrDefault(activity.Plays, 3);

    /// <summary>The line of a unit that names what is played.</summary>
    private static string FieldOf(Activity activity) => activity.Data switch
    {
        ActivityDataSourceType.NurseryRhymeName => "rhyme",
        ActivityDataSourceType.TopicStorybook => "book",
        ActivityDataSourceType.Storybook2 => "reader",
        _ => "story",
    };

    /// <summary>Whether the game can show the word.</summary>
    private bool IsUsable(Activity activity, TaughtWord word) =>
        !activity.Sheet.List("without").Contains(word.Text) && (activity.Plays != Shadows || HasOwnShadow(word));

    /// <summary>Whether the shadow of its picture tells the word. Numbers, colours, children at play and collages look too much alike.</summary>
    private bool HasOwnShadow(TaughtWord word) => word.Row.Kind is not (PartOfSpeech.Number or PartOfSpeech.Adjective or PartOfSpeech.Verb)
        && IconBuilder.SourceOf(context, word.Text)?.EndsWith(CollageStep.Ending, StringComparison.Ordinal) != true;

    private static int Count(SheetEntry line, int usual) => int.TryParse(line.Text.Split(' ')[0], out var stated) ? stated : usual;

    /// <summary>The letters that a line asks for: the first, the second, those of the week with earlier ones, the letter itself, or all of the week.</summary>
    private static string[] Letters(SheetEntry line, Unit unit) => line.Text switch
    {
        "first" => unit.Letters[..1],
        "second" => unit.Letters[1..],
        "with earlier" => [.. unit.Letters, .. unit.Before],
        { Length: 1 } letter => [letter],
        _ => unit.Letters,
    };

    /// <summary>Null if it belongs to another activity, or if nobody has finished it yet.</summary>
    private LessonEntry? Entry(Activity activity, CurriculumTable.SourceRow source)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        switch (activity.Data, source.Group)
        {
            case (ActivityDataSourceType.NurseryRhymeName, "NurseryRhyme"):
                entry.NurseryRhymeDataSource = documents.Find<NurseryRhymeDataSourceDocument>(source.Name);
                return IsThere("Activities/NurseryRhyme/Rhymes", source.Content + ".template.") ? entry : null;
            case (ActivityDataSourceType.TopicStorybook, "TopicStorybook"):
                entry.TopicStorybookDataSource = documents.Find<TopicStorybookActivityDataDocument>(source.Name);
                var folder = table.BookOf(source).BookFolder;
                return folder != null && context.Exists($"{BookFile.TopicFolder}/{folder}{BookFile.Ending}") ? entry : null;
            case (ActivityDataSourceType.Storybook2, "StorybookSubLevel"):
                entry.Storybook2DataSource = documents.Find<Storybook2DataSourceDocument>(source.Name);
                return context.Exists($"{BookFile.LevelFolder}/{source.Content}{BookFile.Ending}") ? entry : null;
            case (ActivityDataSourceType.GrowthMindset, "GrowthMindset"):
                entry.GrowthMindsetDataSource = documents.Find<GrowthMindsetDataSourceDocument>(source.Name);
                return IsThere("Activities/GrowthMindset", source.Content + ".scene.") ? entry : null;
            default:
                return null;
        }
    }

    private SongVariation FindSong(SheetEntry line) =>
        _songs.Find(song => song.Path == line.Text) ?? throw line.Fault($"there is no song \"{line.Text}\"; write it as FAMILY/NAME");

    private LessonEntry Entry(Activity activity, SongVariation song) => new()
    {
        Activity = activity.Link,
        SongDataSource = documents.Add(song.Path, () => new SongsActivityDataSourceDocument
        {
            Name = song.Path,
            DisplayName = new TeachingTranslatable<string>(song.Name),
            SongID = song.Id,
            Description = texts.Format("Sing along and learn: {0}", song.Vocabulary),
        }),
    };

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

    private bool IsThere(string folder, string start) =>
        context.List(("assets/" + folder).TrimEnd('/')).Any(
            file => Path.GetFileName(file).StartsWith(start, StringComparison.Ordinal) && context.IsWritten(file));

    private DocumentLink<WordListDataSourceDocument> WordList(Activity activity, Unit unit, SheetEntry line, WordDealer dealer)
    {
        var least = LeastWordsOf(activity);
        var named = line.Text.Split(',', StringSplitOptions.TrimEntries);
        var chosen = unit.Words.Where(word => named.Contains(word.Text)).ToArray();
        if (chosen.Length == 0)
        {
            // Activities on the carpet use all words of the unit, games on the screen only some.
            var usual = activity.Plays.Length == 0 ? unit.Words.Count : Math.Max(least, UsualWords);
            chosen = dealer.Take(Count(line, usual), word => IsUsable(activity, word));
        }

        if (chosen.Length < least)
            context.Problem(line.File, line.Line, activity.Sheet.Name, $"it needs {least} words, and gets {chosen.Length} from {unit.Key}");
        return Words(chosen);
    }

    private DocumentLink<WordListDataSourceDocument> Words(TaughtWord[] chosen)
    {
        var name = string.Join(", ", chosen.Select(static word => word.Text));
        return documents.Add(name, () => new WordListDataSourceDocument { Name = name, Words = [.. chosen.Select(static word => word.Link)] });
    }

    /// <summary>What a game of words gets in a week of phonics: the words that children build, or some that begin with the letters.</summary>
    /// <returns>Null if they are too few.</returns>
    private TaughtWord[]? PhonicsWords(Activity activity, Unit unit, SheetEntry line)
    {
        var named = line.Text.Split(',', StringSplitOptions.TrimEntries);
        var chosen = words.Where(word => named.Contains(word.Text)).ToArray();
        if (activity.Plays == "WordbuildingCheck")
        {
            foreach (var word in chosen)
            {
                if (LetterSounds.UnknownPart(word, unit.KnownParts) is { } unknown)
                    context.Problem(line.File, line.Line, word.Text, unknown);
            }
        }
        if (chosen.Length == 0)
            chosen = activity.Plays == "PhonicsCheck" ? [.. unit.Letters.SelectMany(WordsBeginningWith)] : [.. unit.Built];
        return chosen.Length < LeastWordsOf(activity) ? null : chosen;
    }

    private IEnumerable<TaughtWord> WordsBeginningWith(string letters) =>
        LetterSounds.WordsWith(letters, words).Where(word => LetterSounds.BeginsWith(word, letters));

    private DocumentLink<LetsCountDataSourceDocument> Numbers(int count)
    {
        var numbers = words
            .Where(static word => word.Row.Kind == PartOfSpeech.Number && word.Row.Level.Length > 0)
            .Take(Math.Min(count, MostNumbers))
            .ToArray();
        return documents.Add($"numbers/{count}", () => new LetsCountDataSourceDocument
        {
            Name = $"Count to {count}",
            DisplayName = texts.Format("Count to {0}", $"{count}"),
            CardCount = count,
            Words = [.. numbers.Select(static word => word.Link)],
        });
    }

    /// <summary>Things of a unit that can be counted; null if there are too few.</summary>
    private DocumentLink<LetsCountDataSourceDocument>? Things(Unit unit)
    {
        var things = unit.Words
            .Where(static word => word.Row.Kind == PartOfSpeech.Noun && word.Row.Sentence.British.StartsWith("It's a", StringComparison.Ordinal))
            .ToArray();
        return things.Length < 3 ? null : documents.Add($"things/{unit.Key}", () => new LetsCountDataSourceDocument
        {
            Name = unit.Sheet["title"],
            DisplayName = texts[unit.Sheet["title"]],
            CardCount = 2 * UsualWords,
            Words = [.. things.Select(static word => word.Link)],
        });
    }

    /// <summary>The sentences of a unit, each with the words that fit.</summary>
    private DocumentLink<LanguageRevisionDataSourceDocument> Sentences(Unit unit) => documents.Add(unit.Key, () => new LanguageRevisionDataSourceDocument
    {
        Name = unit.Key,
        Speaker = "Student",
        Question = Sentence(OpeningOf(unit)),
        Responses =
        [
            .. unit.Words.GroupBy(static word => word.Row.Sentence).Select(pattern => new LanguageRevisionDataSourceDocument.ResponseSentence
            {
                Response = Sentence(pattern.Key),
                ResponseInputWords = [.. pattern.Select(static word => word.Link)],
            }),
        ],
    });

    /// <summary>What the narrator asks before the words of a unit: their own question if they share one, or else one that suits all their sentences.</summary>
    private static EnglishText OpeningOf(Unit unit)
    {
        EnglishText[] questions = [.. unit.Words.Select(static word => word.Row.Question).Distinct()];
        if (questions is [var shared])
            return shared;
        var areThings = questions.All(static question => question.British is "What's this?" or "What are these?");
        return EnglishText.Read(areThings ? CurriculumStep.Opening : CurriculumStep.Prompt);
    }

    private DocumentLink<SentenceDocument> Sentence(EnglishText sentence) => documents.Add(sentence.British, () => new SentenceDocument
    {
        Name = sentence.British,
        SentenceText = new(WithPlaceholder(sentence.British)) { [TeachingCulture.EnglishUs] = WithPlaceholder(sentence.American) },
    });

    private static string WithPlaceholder(string sentence) => sentence.Replace("_", "{0}", StringComparison.Ordinal);

    private DocumentLink<PhonicsWordListDataSourceDocument> LetterWords(Activity activity, string[] letters, SheetEntry line)
    {
        var isSorted = activity.Plays == "SoundSort";
        var wordsOfEach = isSorted ? WordsInRow
            : activity.Plays == "PhonicsRevision" ? Math.Max(1, RevisionCards / letters.Length)
            : LetterSounds.MostWords;

        // A word with the sound of another row would belong there as well.
        var foreign = isSorted ? letters : [];
        var chosen = letters
            .SelectMany(letter => LetterSounds.WordsWith(letter, words, wordsOfEach, foreign).Select(word => (Letter: letter, Word: word)))
            .DistinctBy(static pair => pair.Word)
            .Select(static pair => new WordWithPhonic { Word = pair.Word.Link, Phonic = pair.Word.Phonics[LetterSounds.Of(pair.Letter)] })
            .ToList();
        if (chosen.Count < LeastWordsOf(activity))
        {
            var wanted = string.Join(" or ", letters);
            context.Problem(line.File, line.Line, activity.Sheet.Name, $"only {chosen.Count} words have the sound of {wanted} in all kinds of English");
        }

        var key = string.Join('-', letters) + (wordsOfEach == LetterSounds.MostWords ? "" : "/" + activity.Plays);
        return documents.Add(key, () => new PhonicsWordListDataSourceDocument { Name = string.Join(" and ", letters), Words = chosen });
    }
}
