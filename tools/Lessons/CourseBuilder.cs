using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the courses. Each week has a unit or some letters, and a lesson for each of the course's plans for that kind of week.</summary>
internal sealed class CourseBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, TextCatalog texts, LessonBuilder lessons,
    IReadOnlyList<Term> terms, IReadOnlyList<TaughtWord> words, SoundExamples examples)
{
    private const string Revision = "revision";

    public void AddCourse(CurriculumTable.CourseRow course, SheetEntry sheet)
    {
        CheckKeys(sheet);
        examples.ReadNamed(sheet);
        var isPhonics = sheet.Find("group") != null;
        var levels = isPhonics ? PhonicsLevels(course.Name, sheet) : TermLevels(course.Name, sheet);
        documents.Add(course.Name, () => new CourseDocument
        {
            Name = sheet["title"],
            DisplayName = texts[sheet["title"]],
            Icon = icons.Add(sheet["icon"], sheet),
            Levels = [.. levels],
            Categories = [],
        }, course.DocumentId);
    }

    /// <summary>The name of a week's level: its letters, each single one with its capital, as in "Ss, Aa" or "sh".</summary>
    private static string TitleOf(string[] letters) =>
        string.Join(", ", letters.Select(static sound => sound.Length == 1 ? $"{char.ToUpperInvariant(sound[0])}{sound}" : sound));

    /// <summary>Reports lesson plans of one kind that have the same key.</summary>
    private void CheckKeys(SheetEntry sheet)
    {
        var plans = sheet.Inside.Where(static entry => entry.Name is "lesson" or "sound" or Revision);
        foreach (var samePlans in plans.GroupBy(static plan => (Kind: plan.Name, Key: plan.Pair().Name)).Where(static group => group.Count() > 1))
            context.Problem(sheet.File, samePlans.Last().Line, samePlans.Key.Key, "another lesson has the same key");
    }

    /// <summary>Adds a level for each term that has lessons in this course.</summary>
    private List<DocumentLink<LevelDocument>> TermLevels(string course, SheetEntry sheet)
    {
        var levels = new List<DocumentLink<LevelDocument>>();
        var taught = new List<Unit>();
        var revisions = 0;
        foreach (var term in terms)
        {
            var weeks = new List<DocumentLink<LevelDocument>>();
            foreach (var unit in term.Units)
            {
                var isRevision = unit.Revised.Count > 0;
                SheetEntry[] plans = [.. sheet.Entries(isRevision ? Revision : "lesson")];
                if (plans.Length == 0)
                    continue;
                var icon = icons.Add(unit.Sheet["icon"], unit.Sheet);
                // Revisions have a count of their own. Every sixth week is one, so the count of all weeks would never select some of the activities.
                var week = new Week(unit, isRevision ? revisions : taught.Count, [.. taught], term.Without);
                weeks.Add(AddLevel(course, week, texts[unit.Sheet["title"]], texts[unit.Sheet["about"]], icon, plans));
                if (isRevision)
                    revisions++;
                else
                    taught.Add(unit);
            }

            if (weeks.Count > 0)
                levels.Add(AddGroup(course, texts[term.Sheet.Name], new Translatable<string>(""), icons.Add(term.Sheet["icon"], term.Sheet), weeks));
        }

        return levels;
    }

    /// <summary>Adds a level for each group of weeks that teach letters.</summary>
    private List<DocumentLink<LevelDocument>> PhonicsLevels(string course, SheetEntry sheet)
    {
        var levels = new List<DocumentLink<LevelDocument>>();
        var known = new List<string>();
        var weekCount = 0;
        foreach (var group in sheet.Entries("group"))
        {
            var weeks = new List<DocumentLink<LevelDocument>>();
            foreach (var week in group.Inside)
            {
                var letters = LettersOf(week);
                var earlierLetters = LettersToCompare(letters, known);
                if (week.Name != Revision)
                    known.AddRange(letters);
                var unit = PhonicsUnit(week, earlierLetters, LetterSounds.PartsOf(known));
                weeks.Add(AddPhonicsWeek(course, sheet, week.Name == Revision, new Week(unit, weekCount, [], [])));
                weekCount++;
            }

            if (weeks.Count == 0)
                throw group.Fault("a group has at least one week");
            var about = texts.Format("The sounds {0}, and words to build from them.", group.Text);
            levels.Add(AddGroup(course, new Translatable<string>(group.Text), about, ((LevelDocument)documents.Get(weeks[0])).Icon, weeks));
        }

        return levels;
    }

    private static string[] LettersOf(SheetEntry week) => week.Pair().Name.Split(' ');

    /// <summary>Creates the unit of a week that teaches letters or repeats some of them.</summary>
    /// <param name="earlierLetters">Letters to compare them with.</param>
    /// <param name="knownParts">The parts of words that children can read in this week.</param>
    private Unit PhonicsUnit(SheetEntry week, string[] earlierLetters, IReadOnlySet<string> knownParts)
    {
        var letters = LettersOf(week);
        var builtWords = BuiltWords(week, knownParts);
        // The key distinguishes the letters "c k" from the sound "ck".
        var key = string.Join('-', letters);
        return new Unit(key, SheetEntry.Empty, [.. letters.SelectMany(sound => examples.Of(sound)).Concat(builtWords).Distinct()], [], [])
        {
            Letters = letters,
            EarlierLetters = earlierLetters,
            BuiltWords = builtWords,
            KnownParts = knownParts,
        };
    }

    /// <summary>Adds the level of a week that teaches letters or repeats some of them.</summary>
    private DocumentLink<LevelDocument> AddPhonicsWeek(string course, SheetEntry sheet, bool isRevision, Week week)
    {
        var letters = week.Unit.Letters;
        var (about, planName) = (isRevision, letters) switch
        {
            (true, _) => (texts["Remember sounds and their letters."], Revision),
            (_, [var one, var other]) => (texts.Format("The letters {0} and {1}, with words in which we hear them.", one, other), "lesson"),
            _ => (texts.Format("The sound {0}, with words in which we hear it.", letters[0]), "sound"),
        };
        SheetEntry[] plans = [.. sheet.Entries(planName)];
        // The picture of a number could be mistaken for the number of the week.
        var icon = examples.Of(letters[0]).FirstOrDefault(static word => word.Row.Kind != PartOfSpeech.Number)
            ?? throw sheet.Fault($"no word has the sound \"{letters[0]}\"");
        return AddLevel(course, week, new Translatable<string>(TitleOf(letters)), about, icons.Add(icon.Text, sheet), plans);
    }

    /// <summary>The latest earlier letters whose sound differs clearly from the new one; none in the first week.</summary>
    private static string[] LettersToCompare(string[] letters, List<string> known)
    {
        // The sounds of "qu" and "x" contain that of "ck".
        var newSound = LetterSounds.SoundOf(letters[0]);
        var otherSounds = known.Except(letters).Where(sound => !LetterSounds.SoundOf(sound).Contains(newSound, StringComparison.Ordinal));
        return [.. otherSounds.TakeLast(1)];
    }

    /// <summary>The words that children build in a week of phonics. Reports those with parts that they don't know yet.</summary>
    private List<TaughtWord> BuiltWords(SheetEntry week, IReadOnlySet<string> knownParts)
    {
        var built = new List<TaughtWord>();
        foreach (var text in SheetEntry.ListOf(week.Pair().Text))
        {
            if (words.FirstOrDefault(word => word.Text == text) is not { } found)
                context.Problem(week.File, week.Line, text, $"it is not in {WordCatalog.File}");
            else if (LetterSounds.UnknownPart(found, knownParts) is { } unknown)
                context.Problem(week.File, week.Line, text, unknown);
            else
                built.Add(found);
        }

        return built;
    }

    /// <summary>Adds a week with its lessons.</summary>
    private DocumentLink<LevelDocument> AddLevel(
        string course, Week week, Translatable<string> title, Translatable<string> about, DocumentLink<IconDocument> icon, SheetEntry[] plans)
    {
        var key = $"{course}/{week.Unit.Key}";
        var weekLessons = lessons.AddWeek(key, title, week, plans);
        return documents.Add(key, () => new LevelDocument
        {
            Name = title[Language.English],
            DisplayName = title,
            BookGuideSummary = about,
            Icon = icon,
            Lessons = weekLessons,
        });
    }

    /// <summary>Adds a level that contains several weeks.</summary>
    private DocumentLink<LevelDocument> AddGroup(
        string course, Translatable<string> name, Translatable<string> about, DocumentLink<IconDocument>? icon, List<DocumentLink<LevelDocument>> weeks) =>
        documents.Add($"{course}/{name[Language.English]}", () => new LevelDocument
        {
            Name = name[Language.English],
            DisplayName = name,
            BookGuideSummary = about,
            Icon = icon,
            SubLevels = weeks,
        });
}
