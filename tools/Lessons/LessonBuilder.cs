using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Crosses units and letters with the plans of lessons, and so writes the courses.</summary>
internal sealed class LessonBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, TextCatalog texts, ActivityCatalog activities,
    ActivityDataBuilder data, IReadOnlyList<Unit> units, IReadOnlyList<TaughtWord> words)
{
    public const string Folder = "curriculum/";

    /// <summary>Has a file for each lesson that its author took out of the plans.</summary>
    public const string OwnLessons = Folder + "lessons/";

    private const string Instead = "instead";

    public void AddCourse(CurriculumTable.CourseRow course, SheetEntry sheet)
    {
        var plans = sheet.Inside.Where(static entry => entry.Name == "lesson").ToArray();
        if (plans.Select(static plan => plan.Pair().Name).Distinct().Count() < plans.Length)
            context.Problem(sheet.File, plans[0].Line, "lesson", "two lessons have the same key");
        var levels = sheet.Find("group") != null ? PhonicsLevels(course.Name, sheet) : UnitLevels(course.Name, sheet, plans);
        documents.Add(course.Name, () => new CourseDocument
        {
            Name = sheet["title"],
            DisplayName = texts[sheet["title"]],
            Icon = icons.Add(sheet["icon"], sheet),
            Levels = [.. levels],
            Categories = [],
        }, course.DocumentId);
    }

    private List<DocumentLink<LevelDocument>> UnitLevels(string course, SheetEntry sheet, SheetEntry[] plans)
    {
        var levels = new List<DocumentLink<LevelDocument>>();
        foreach (var key in sheet.List("units"))
        {
            if (units.FirstOrDefault(unit => unit.Key == key) is { } unit)
            {
                var icon = icons.Add(unit.Sheet["icon"], unit.Sheet);
                levels.Add(AddLevel(course, unit, unit.Sheet["title"], texts[unit.Sheet["about"]], icon, plans, levels.Count));
            }
            else
                context.Problem(sheet.File, sheet.Find("units")!.Line, "units", $"there is no unit \"{key}\"");
        }

        return levels;
    }

    private List<DocumentLink<LevelDocument>> PhonicsLevels(string course, SheetEntry sheet)
    {
        var levels = new List<DocumentLink<LevelDocument>>();
        var known = new List<string>();
        var turn = 0;
        foreach (var group in sheet.Entries("group"))
        {
            var weeks = group.Inside.Select(week => AddWeek(course, sheet, week, known, turn++)).ToList();
            levels.Add(documents.Add($"{course}/{group.Text}", () => new LevelDocument
            {
                Name = group.Text,
                DisplayName = texts[group.Text],
                BookGuideSummary = texts.Format("The sounds {0}, and words to build from them.", group.Text),
                Icon = ((LevelDocument)documents.Get(weeks[0])).Icon,
                SubLevels = weeks,
            }));
        }

        return levels;
    }

    /// <summary>Adds a week that teaches letters, or remembers some of them.</summary>
    /// <param name="known">The letters of the weeks before, to which those of this week are added.</param>
    private DocumentLink<LevelDocument> AddWeek(string course, SheetEntry sheet, SheetEntry week, List<string> known, int turn)
    {
        var isRevision = week.Name == "revision";
        var letters = week.Pair().Name.Split(' ');
        string[] before = [.. known.Except(letters).Where(sound => !LetterSounds.SoundAlike(sound, letters[0])).TakeLast(1)];
        if (!isRevision)
            known.AddRange(letters);
        var heard = Array.ConvertAll(letters, sound => LetterSounds.WordsWith(sound, words));
        var parts = LetterSounds.PartsOf(known);
        var built = BuiltWords(week, parts);
        // "c k" are two letters, and "ck" is one sound.
        var unit = new Unit(string.Join('-', letters), SheetEntry.Empty, [.. heard.SelectMany(static word => word).Concat(built).Distinct()], [], [])
        {
            Letters = letters,
            Before = before,
            Built = built,
            KnownParts = parts,
        };
        var title = string.Join(", ", letters.Select(static sound => sound.Length == 1 ? $"{char.ToUpperInvariant(sound[0])}{sound}" : sound));
        var about = isRevision ? texts["Remember sounds and their letters."]
            : letters is [var one, var other] ? texts.Format("The letters {0} and {1}, with words in which we hear them.", one, other)
            : texts.Format("The sound {0}, with words in which we hear it.", letters[0]);
        SheetEntry[] plans = [.. sheet.Entries(isRevision ? "revision" : letters.Length == 1 ? "sound" : "lesson")];
        return AddLevel(course, unit, title, about, icons.Add(heard[0][0].Text, sheet), plans, turn);
    }

    private List<TaughtWord> BuiltWords(SheetEntry week, IReadOnlySet<string> known)
    {
        var built = new List<TaughtWord>();
        foreach (var text in week.Pair().Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (words.FirstOrDefault(word => word.Text == text) is not { } found)
                context.Problem(week.File, week.Line, text, $"it is not in {WordCatalog.File}");
            else if (LetterSounds.UnknownPart(found, known) is { } unknown)
                context.Problem(week.File, week.Line, text, unknown);
            else
                built.Add(found);
        }

        return built;
    }

    /// <param name="turn">How many levels come before; activities take turns by it.</param>
    private DocumentLink<LevelDocument> AddLevel(
        string course, Unit unit, string title, Translatable<string> about, DocumentLink<IconDocument> icon, SheetEntry[] plans, int turn)
    {
        var lessons = plans.Select((plan, place) => AddLesson($"{course}/{unit.Key}/{plan.Pair().Name}", title, place + 1, plan, unit, turn)).ToList();
        return documents.Add($"{course}/{unit.Key}", () => new LevelDocument
        {
            Name = title,
            DisplayName = texts[title],
            BookGuideSummary = about,
            Icon = icon,
            Lessons = lessons,
        });
    }

    private DocumentLink<LessonDocument> AddLesson(string key, string title, int number, SheetEntry plan, Unit unit, int turn)
    {
        var aim = plan.Pair().Text;
        var file = $"{OwnLessons}{key}.txt";
        if (context.IsWritten(file))
        {
            plan = SheetEntry.Read(context, file);
            aim = plan["about"];
        }

        var dealer = new WordDealer(unit.Words);
        var chosen = plan.Inside
            .Where(static line => line.Name != "about")
            .Select(line => Choose(line, unit, turn, dealer)).OfType<(Activity Activity, LessonEntry Entry)>()
            .ToArray();
        var needs = chosen.SelectMany(static entry => entry.Activity.Needs).Distinct().ToArray();
        var lesson = documents.Add(key, () => new LessonDocument
        {
            Name = $"{title} {number}",
            DisplayName = texts.Format("Lesson {0}", $"{number}"),
            FullDisplayName = Joined(texts[title], texts.Format("Lesson {0}", $"{number}")),
            LanguageFocus = new(string.Join(", ", unit.Words.Select(static word => word.Text))),
            LessonObjective = texts[aim],
            Materials = texts.List([.. Materials(needs, unit)]),
            LessonEntries = [.. chosen.Select(static entry => entry.Entry)],
        });
        if (!context.IsWritten(file))
            context.AddSource(file, Encoding.UTF8.GetBytes(Write(aim, chosen)));
        return lesson;
    }

    /// <summary>Chooses one of a line's activities, preferring the unit's own and otherwise rotating. Skips a line that the unit cannot fill.</summary>
    private (Activity Activity, LessonEntry Entry)? Choose(SheetEntry line, Unit unit, int turn, WordDealer dealer)
    {
        var names = line.Name.Split('/', StringSplitOptions.TrimEntries);
        var found = names.Select((_, place) => names[(place + turn) % names.Length])
            .SelectMany(name => unit.Sheet.Inside
                .Where(other => other.Name == Instead && other.Pair().Name == name)
                .Select(static other => (other.Pair().Text, other))
                .Append((name, line)))
            .Select(wish => activities.Find(wish.Item1, wish.Item2))
            .OfType<Activity>().OrderByDescending(ActivityDataBuilder.IsOfUnit);
        foreach (var activity in found)
        {
            if (data.Entry(activity, unit, line, dealer) is { } entry)
                return (activity, entry);
        }

        return null;
    }

    /// <summary>The part before the hyphen serves as the name of the level.</summary>
    private static Translatable<string> Joined(Translatable<string> level, Translatable<string> lesson)
    {
        var name = new Translatable<string>();
        foreach (var language in Enum.GetValues<Language>().Where(language => level.HasValue(language) || lesson.HasValue(language)))
            name[language] = $"{level[language]} - {lesson[language]}";
        return name;
    }

    private static IEnumerable<string> Materials(string[] needs, Unit unit)
    {
        if (needs.Contains("@Flashcards"))
            yield return "Vocab Flashcards: " + string.Join(", ", unit.Words.Select(static word => word.Text));
        if (needs.Contains("@PhonicsCards"))
            yield return "Phonemes: " + string.Join(", ", unit.Letters);
        foreach (var thing in needs.Where(static thing => thing[0] != '@'))
            yield return thing;
    }

    /// <summary>The lesson as a file that its author could go on with.</summary>
    private string Write(string aim, IEnumerable<(Activity Activity, LessonEntry Entry)> entries)
    {
        var text = new StringBuilder($"about  {aim}\n");
        foreach (var (activity, entry) in entries)
        {
            var link = entry.WordListDataSource ?? (DocumentLink?)entry.PhonicsLevelDataSource ?? entry.PhonicsWordListDataSource;
            var given = link != null ? documents.NameOf(link) : "";
            text.Append($"{activity.Sheet.Name,-20}  {given}".TrimEnd()).Append('\n');
        }

        return text.ToString();
    }
}
