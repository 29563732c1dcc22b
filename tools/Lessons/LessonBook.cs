/*
 * Builds the documents of courses, levels, lessons and library shelves from the curriculum sheets,
 * the units and the taught words. Write fixes the order: activities come first, because lessons
 * and shelves look them up in _activities, then the courses, and the library last. A course
 * combines each of its units or pairs of letters with each of its lesson plans. AddLesson turns
 * the lines of a plan into entries, and Entry attaches the data that the game of the activity
 * expects. Mistakes in the sheets are reported through the context, and the code then carries on
 * with what it has.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Learning;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Crosses units and letters with the plans of lessons, and so writes the courses and the library.</summary>
internal sealed class LessonBook(
    ContentContext context, CurriculumTable table, DocumentBook documents, AssetBook assets, IReadOnlyList<Unit> units, IReadOnlyList<TaughtWord> words)
{
    public const string Folder = "curriculum/";

    /// <summary>
    /// Applies when a line of a plan states no number. Games that need more by LeastWords must have
    /// their number stated in the plan.
    /// </summary>
    private const int UsualWords = 4;
    private const int MostLetterWords = 4;

    /// <summary>The activities that the program knows by id, in the order of the table.</summary>
    private static readonly string[] FixedActivities = ["Roll call", "Hello", "Bye bye", "Language check", "Phonics revision"];

    /// <summary>Games that need more words than the usual three.</summary>
    private static readonly Dictionary<string, int> LeastWords = new()
    {
        ["MiniMemory"] = 6, ["MatchMasterWords"] = 5, ["MatchUpShadows"] = 4, ["MatchUpSlices"] = 4, ["FinishThePattern"] = 4, ["MemoryMatch"] = 4,
    };

    /// <summary>What each letter says first, when children meet it.</summary>
    private static readonly Dictionary<char, string> FirstSounds = new()
    {
        ['a'] = "a æ", ['c'] = "c k", ['e'] = "e ɛ", ['g'] = "g ɡ", ['i'] = "i ɪ", ['j'] = "j dʒ", ['o'] = "o ɒ", ['q'] = "qu kw", ['r'] = "r ɹ",
        ['u'] = "u ʌ", ['x'] = "x ks", ['y'] = "y j",
    };

    /// <summary>
    /// The keys must match the lines of lesson plans exactly, including upper and lower case.
    /// </summary>
    private readonly Dictionary<string, Activity> _activities = new(StringComparer.Ordinal);
    /// <summary>
    /// The pictures that already have an asset mapping. Many documents share a picture, but it is
    /// mapped only once.
    /// </summary>
    private readonly HashSet<string> _pictures = [];

    public void Write()
    {
        foreach (var sheet in context.List(Folder + "activities").SelectMany(file => SheetEntry.Read(context, file).Inside))
            AddActivity(sheet);
        foreach (var course in table.Courses)
        {
            var file = $"{Folder}courses/{course.Name}.txt";
            // A course in the table that has no sheet is skipped without a report.
            if (context.Exists(file))
                AddCourse(course, SheetEntry.Read(context, file));
        }

        AddLibrary();
    }

    private static string Capital(string text) => text.UppercaseFirst();

    private void AddActivity(SheetEntry sheet)
    {
        // The check of the length keeps an activity without a game from matching a kind whose name
        // is empty.
        var game = table.ActivityKinds.FirstOrDefault(kind => kind.CodeSafeName == sheet["plays"] && sheet["plays"].Length > 0);
        // An unknown game is reported, and the activity is then treated as one without a game: not
        // digital, and with no data source.
        if (game == null && sheet["plays"].Length > 0)
            context.Problem(sheet.File, sheet.Find("plays")!.Line, "plays", $"there is no game \"{sheet["plays"]}\"");
        // These two have data of their own, whatever the game says that it expects.
        ActivityDataSourceType? data = game?.CodeSafeName switch
        {
            null => null,
            "LanguageCheck" => ActivityDataSourceType.LanguageCheck,
            "ByeByeSong" => ActivityDataSourceType.ByeByeSong,
            _ => table.DataSourceKinds.FirstOrDefault(kind => kind.ActivityData == game.ActivityData) is { } kind ? Enum.Parse<ActivityDataSourceType>(kind.Name) : null,
        };
        var fixedIds = table.FixedDocuments.Where(static document => document.Kind == "Activity").Select(static document => document.DocumentId);
        // Pairs names and ids by position, so "Hello", the second name, gets the second fixed id
        // of kind "Activity". Changing the order of either list would give activities the wrong
        // ids. For other names FirstOrDefault returns an empty pair, and with it the default id.
        var id = FixedActivities.Zip(fixedIds).FirstOrDefault(known => known.First == sheet.Name).Second;
        var icon = AddIcon(sheet["picture"], sheet);
        var link = documents.Add(sheet.Name, () => new ActivityDocument
        {
            Name = sheet.Name,
            IsDigitalActivity = game != null,
            RequiredDataSource = data,
            CodeSafeActivityName = game?.CodeSafeName,
            DisplayName = new(sheet.Name),
            Aim = new(sheet["aim"]),
            Instructions = new(string.Join('\n', sheet.All("do"))),
            // One a line: cards are looked for as a whole entry.
            Materials = new(string.Join('\n', sheet.List("needs"))),
            LessonImage = icon,
            Icon = icon,
        }, id);
        // When a name occurs twice, the first activity stays in the dictionary, and lessons use
        // that one.
        if (!_activities.TryAdd(sheet.Name, new Activity(sheet, game?.CodeSafeName ?? "", data, sheet.List("needs"), link)))
            context.Problem(sheet.File, sheet.Line, sheet.Name, "there are two activities of that name");
    }

    private DocumentLink<IconDocument> AddIcon(string picture, SheetEntry place)
    {
        // Either kind of source file will do. The mapping below names a PNG file even when the
        // source is an SVG file.
        if (!context.Exists($"assets/{picture}.svg") && !context.Exists($"assets/{picture}.png"))
            context.Problem(place.File, place.Line, "picture", $"there is no picture {picture}");
        var icon = documents.Add(picture, () => new IconDocument { Name = Path.GetFileName(picture), Description = picture });
        if (_pictures.Add(picture))
            assets.Add<CurriculumIconAssetMapping>(icon, new { SpritePath = picture + ".png" });
        return icon;
    }

    private void AddCourse(CurriculumTable.CourseRow course, SheetEntry sheet)
    {
        var plans = sheet.Inside.Where(static entry => entry.Name == "lesson").ToArray();
        // The key of a plan becomes part of the keys of its lessons, so it must be unique within
        // the course. Plans "a", "b" and "a" have two distinct keys for three plans and are
        // reported. Without plans the comparison is 0 < 0, so plans[0] is not reached.
        if (plans.Select(static plan => plan.Pair().Name).Distinct().Count() < plans.Length)
            context.Problem(sheet.File, plans[0].Line, "lesson", "two lessons have the same key");
        // Both methods are iterators. Their levels and lessons, and the reports about them, only
        // come about when the function below spreads the levels into the course document.
        var levels = sheet["letters"].Length > 0 ? LetterLevels(course.Name, sheet, plans) : UnitLevels(course.Name, sheet, plans);
        documents.Add(course.Name, () => new CourseDocument
        {
            Name = sheet["title"],
            DisplayName = new(sheet["title"]),
            Icon = AddIcon(sheet["picture"], sheet),
            Levels = [.. levels],
            Categories = [],
        }, course.DocumentId);
    }

    private IEnumerable<DocumentLink<LevelDocument>> UnitLevels(string course, SheetEntry sheet, SheetEntry[] plans)
    {
        foreach (var key in sheet.List("units"))
        {
            // An unknown unit is reported and left out; the other levels keep the order of the
            // sheet.
            if (units.FirstOrDefault(unit => unit.Key == key) is not { } unit)
                context.Problem(sheet.File, sheet.Find("units")!.Line, "units", $"there is no unit \"{key}\"");
            else
                yield return AddLevel(course, key, unit.Title, unit.About, AddIcon(unit.Picture, sheet), plans, unit, []);
        }
    }

    private IEnumerable<DocumentLink<LevelDocument>> LetterLevels(string course, SheetEntry sheet, SheetEntry[] plans)
    {
        foreach (var part in sheet.List("letters"))
        {
            // A part such as "a b c d e" becomes "abcde" and gets the title "A to E". Chunk then
            // makes the levels "ab", "cd" and "e", so an odd number of letters leaves a last level
            // with a single one.
            var letters = part.Replace(" ", "", StringComparison.Ordinal);
            var title = $"{char.ToUpperInvariant(letters[0])} to {char.ToUpperInvariant(letters[^1])}";
            var icon = AddIcon(sheet["picture"], sheet);
            // The first word for the first letter of a pair lends the level its picture, so there
            // must be at least one word with the sound of that letter.
            var pairs = letters.Chunk(2).Select(pair => AddLevel(
                course, new string(pair), string.Join(" and ", pair), $"The letters {string.Join(" and ", pair)}, with words in which we hear them.",
                AddIcon("Activities/Common/Content/Pictures/" + AssetHelper.SanitizeMemberName(WordsWith(pair[0])[0].Text), sheet), plans, null, pair)).ToList();
            // This outer level has sublevels instead of lessons of its own.
            yield return documents.Add($"{course}/{title}", () => new LevelDocument
            {
                Name = title, DisplayName = new(title), BookGuideSummary = new($"The letters from {letters[0]} to {letters[^1]}."), Icon = icon, SubLevels = pairs,
            });
        }
    }

    /// <summary>
    /// Exactly one of unit and letters carries the content: a course of units passes no letters,
    /// and a course of letters passes null for the unit.
    /// </summary>
    private DocumentLink<LevelDocument> AddLevel(
        string course, string key, string title, string about, DocumentLink<IconDocument> icon, SheetEntry[] plans, Unit? unit, char[] letters)
    {
        // The number in the title comes from the place of the plan, but the key comes from its
        // name. Moving a plan therefore renumbers the lessons and leaves their keys alone.
        var lessons = plans.Select((plan, place) => AddLesson($"{course}/{key}/{plan.Pair().Name}", title, place + 1, plan, unit, letters)).ToList();
        return documents.Add($"{course}/{key}", () => new LevelDocument
        {
            Name = title, DisplayName = new(title), BookGuideSummary = new(about), Icon = icon, Lessons = lessons,
        });
    }

    private DocumentLink<LessonDocument> AddLesson(string key, string title, int number, SheetEntry plan, Unit? unit, char[] letters)
    {
        var activities = plan.Inside.Select(line => (Line: line, Activity: _activities.GetValueOrDefault(line.Name))).ToArray();
        foreach (var (line, activity) in activities)
        {
            // Suggests the known name that takes the fewest edits. The line is left out of the
            // lesson's entries and materials.
            if (activity == null)
                context.Problem(line.File, line.Line, line.Name, $"there is no such activity. Did you mean \"{_activities.Keys.MinBy(name => LevenshteinDistance.Compute(name, line.Name))}\"?");
        }

        var needs = activities.SelectMany(static entry => entry.Activity?.Needs ?? []).Distinct().ToArray();
        var taught = unit?.Words ?? [.. letters.SelectMany(WordsWith)];
        return documents.Add(key, () => new LessonDocument
        {
            Name = $"{Capital(title)} {number}",
            DisplayName = new($"Lesson {number}"),
            FullDisplayName = new($"{title} - Lesson {number}"),
            LanguageFocus = new(string.Join(", ", taught.Select(static word => word.Text))),
            LessonObjective = new(plan.Pair().Text),
            Materials = new(string.Join('\n', Materials(needs, taught, letters))),
            LessonEntries = [.. activities.Where(static entry => entry.Activity != null).Select(entry => Entry(entry.Line, entry.Activity!, unit, letters))],
        });
    }

    private static IEnumerable<string> Materials(string[] needs, IReadOnlyList<TaughtWord> taught, char[] letters)
    {
        if (needs.Contains("@Flashcards"))
            yield return "Vocab Flashcards: " + string.Join(", ", taught.Select(static word => word.Text));
        if (needs.Contains("@PhonicsCards"))
            yield return "Phonemes: " + string.Join(", ", letters);
        foreach (var thing in needs.Where(static thing => thing[0] != '@'))
            yield return Capital(thing);
    }

    private LessonEntry Entry(SheetEntry line, Activity activity, Unit? unit, char[] letters)
    {
        var entry = new LessonEntry { Activity = activity.Link };
        // The kind of data that AddActivity stored decides which one of the entry's sources is
        // filled. The others stay unset.
        switch (activity.Data)
        {
            case ActivityDataSourceType.WordList:
                entry.WordListDataSource = AddWordList(line, activity, unit);
                break;
            case ActivityDataSourceType.LanguageCheck:
                // Needs a unit, so a language check belongs only in the plans of courses with
                // units.
                entry.LanguageCheckDataSource = documents.Add(unit!.Key, () => new LanguageCheckActivityDataDocument { Name = unit.Title, QuestionAnswers = [.. unit.Questions] });
                break;
            case ActivityDataSourceType.ByeByeSong:
                entry.ByeByeSongDataSource = documents.Add("short", static () => new ByeByeSongDataSourceDocument { Name = "Short goodbye", ByeByeSongType = ByeByeSongType.Short });
                break;
            case ActivityDataSourceType.PhonicsLevel:
                // This kind of data holds one letter. For the pair "ab", a line with "second"
                // gives "b", and a line without a choice gives "a".
                entry.PhonicsLevelDataSource = AddLetter(Letters(line, letters)[0]);
                break;
            case ActivityDataSourceType.PhonicsWordList:
                entry.PhonicsWordListDataSource = AddLetterWords(Letters(line, letters));
                break;
            case null:
                break;
            default:
                // The entry still joins the lesson, but without data.
                context.Problem(line.File, line.Line, line.Name, $"a lesson can't give it {activity.Data}");
                break;
        }

        return entry;
    }

    /// <summary>The letters that a line of a lesson plan asks for: the first, the second, or both.</summary>
    private static char[] Letters(SheetEntry line, char[] letters) => line.Text switch
    {
        "first" => letters[..1],
        "second" => letters[1..],
        _ => letters,
    };

    private DocumentLink<WordListDataSourceDocument> AddWordList(SheetEntry line, Activity activity, Unit? unit)
    {
        // Reads the number at the start of the text, so "6 words" gives 6. Text that does not
        // start with a number gives the usual four.
        var count = int.TryParse(line.Text.Split(' ')[0], out var stated) ? stated : UsualWords;
        var chosen = (unit?.Words ?? []).Take(count).ToArray();
        var least = LeastWords.GetValueOrDefault(activity.Plays, 3);
        // MiniMemory in a line without a number gets four words but needs six, and so is reported
        // even if the unit has enough. The list is added all the same.
        if (chosen.Length < least)
            context.Problem(line.File, line.Line, line.Name, $"it needs {least} words, and gets {chosen.Length} from {unit?.Title ?? "letters"}");
        // The words are always the first ones of the unit, so the unit and the number asked for
        // determine the list, and games that ask for the same number can share its key.
        return documents.Add($"{unit?.Key}/{count}", () => new WordListDataSourceDocument
        {
            Name = $"{unit?.Title}, {count} words", Words = [.. chosen.Select(static word => word.Link)],
        });
    }

    /// <summary>
    /// The name of the level has to be the letter itself, in upper or lower case; otherwise
    /// Enum.Parse throws.
    /// </summary>
    private DocumentLink<PhonicsLevelDataSourceDocument> AddLetter(char letter) => documents.Add($"{letter}", () => new PhonicsLevelDataSourceDocument
    {
        Name = $"{letter}", PhonicsLevel = Enum.Parse<WrenfoldPhonicsLevel>($"{letter}", ignoreCase: true),
    });

    /// <summary>
    /// Looking up the sound can't fail here, because WordsWith returns only words that have an
    /// entry for the same key.
    /// </summary>
    private DocumentLink<PhonicsWordListDataSourceDocument> AddLetterWords(char[] letters) =>
        documents.Add(string.Concat(letters), () => new PhonicsWordListDataSourceDocument
        {
            Name = string.Join(" and ", letters),
            Words = [.. letters.SelectMany(letter => WordsWith(letter).Select(word => new WordWithPhonic { Word = word.Link, Phonic = word.Phonics[SoundOf(letter)] }))],
        });

    /// <summary>
    /// Builds the key under which a word stores its sound: the spelling, a space and the sound. A
    /// letter that is not in the table sounds as it is written, so "b" gives "b b", while "c" gives
    /// "c k".
    /// </summary>
    private static string SoundOf(char letter) => FirstSounds.GetValueOrDefault(letter, $"{letter} {letter}");

    /// <summary>Words with the sound of a letter in all kinds of English; those that begin with it come first.</summary>
    private TaughtWord[] WordsWith(char letter)
    {
        // The sort is stable, so words keep their order within each group. If "cat", "apple",
        // "hat", "ant" and "bag" all have the sound of "a", the result is "apple", "ant", "cat"
        // and "hat".
        var found = words.Where(word => word.Phonics.ContainsKey(SoundOf(letter)))
            .OrderByDescending(word => word.Text[0] == letter)
            .Take(MostLetterWords).ToArray();
        if (found.Length < 3)
            context.Problem(WordBook.File, 0, $"{letter}", $"only {found.Length} words have the sound of this letter in all kinds of English");
        return found;
    }

    /// <summary>Each game has a category of its own, since its cards show only the words.</summary>
    private void AddLibrary()
    {
        // The activities must all have been read by now, as each game that plays with a list of
        // words gets a shelf, apart from the two named here.
        var games = _activities.Values.Where(static activity => activity.Data == ActivityDataSourceType.WordList && activity.Plays is not ("PhonicsCheck" or "WordbuildingCheck"));
        // AddWordList reads the number from the text of the line, so the sheet of the game is
        // copied with a text that states it. A unit of three words passes the filter for a game
        // without a minimum in LeastWords; the game asks for four, gets three and is not reported.
        var wordGames = games.Select(game => AddShelf(game.Sheet.Name, game.Sheet["picture"], game.Sheet, units
            .Where(unit => unit.Words.Count >= LeastWords.GetValueOrDefault(game.Plays, 3))
            .Select(unit => new LessonEntry
            {
                Activity = game.Link,
                WordListDataSource = AddWordList(game.Sheet with { Text = $"{LeastWords.GetValueOrDefault(game.Plays, UsualWords)} words" }, game, unit),
            })));
        // The shelves of the word games are not made until they are spread below, so without this
        // activity nothing is added for the library.
        if (!_activities.TryGetValue("Meet the letter", out var letter))
            return;
        var letters = AddShelf("Letters", letter.Sheet["picture"], letter.Sheet, Enumerable.Range('a', 26)
            .Select(code => new LessonEntry { Activity = letter.Link, PhonicsLevelDataSource = AddLetter((char)code) }));
        // Has no entries of its own, only the shelves of the games. The sheet of the letter
        // activity merely serves as the place to report a missing picture.
        var all = AddShelf("Word games", "Looks/Things/Game", letter.Sheet, [], [.. wordGames]);
        documents.Add("", () => new LibraryDocument { Name = "Library", Categories = [all, letters] });
    }

    private DocumentLink<LibraryCategoryDocument> AddShelf(
        string title, string picture, SheetEntry place, IEnumerable<LessonEntry> entries, List<DocumentLink<LibraryCategoryDocument>>? shelves = null)
    {
        // ToList makes the entries here, along with the word lists and letters they link to,
        // before the shelf itself is added.
        var (icon, cards) = (AddIcon(picture, place), entries.ToList());
        return documents.Add(title, () => new LibraryCategoryDocument
        {
            Name = title, DisplayName = new(title), Icon = icon, CategoryActivityEntries = cards, SubCategories = shelves ?? [],
        });
    }
}
