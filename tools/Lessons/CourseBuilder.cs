using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Crosses units and letters with the plans of lessons, and so writes the courses.</summary>
internal sealed class CourseBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, TextCatalog texts, LessonBuilder lessons,
    IReadOnlyList<Term> terms, IReadOnlyList<TaughtWord> words)
{
    private const string Revision = "revision";

    public void AddCourse(CurriculumTable.CourseRow course, SheetEntry sheet)
    {
        foreach (var plans in sheet.Inside.Where(static entry => entry.Name is "lesson" or "sound" or Revision).GroupBy(static plan => plan.Name))
        {
            if (plans.Select(static plan => plan.Pair().Name).Distinct().Count() < plans.Count())
                context.Problem(sheet.File, plans.First().Line, plans.Key, "two lessons have the same key");
        }

        var levels = sheet.Find("group") != null ? PhonicsLevels(course.Name, sheet) : TermLevels(course.Name, sheet);
        documents.Add(course.Name, () => new CourseDocument
        {
            Name = sheet["title"],
            DisplayName = texts[sheet["title"]],
            Icon = icons.Add(sheet["icon"], sheet),
            Levels = [.. levels],
            Categories = [],
        }, course.DocumentId);
    }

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
                // Revisions come every sixth week, and would always get the same of two or three activities.
                var week = new Week(unit, isRevision ? revisions++ : taught.Count, [.. taught], term.Without);
                weeks.Add(AddLevel(course, week, unit.Sheet["title"], texts[unit.Sheet["about"]], icon, plans));
                if (!isRevision)
                    taught.Add(unit);
            }

            if (weeks.Count > 0)
                levels.Add(AddGroup(course, term.Sheet.Name, new Translatable<string>(""), icons.Add(term.Sheet["icon"], term.Sheet), weeks));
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
            var about = texts.Format("The sounds {0}, and words to build from them.", group.Text);
            levels.Add(AddGroup(course, group.Text, about, ((LevelDocument)documents.Get(weeks[0])).Icon, weeks));
        }

        return levels;
    }

    /// <summary>Adds a week that teaches letters, or remembers some of them.</summary>
    /// <param name="known">The letters of the weeks before, to which those of this week are added.</param>
    private DocumentLink<LevelDocument> AddWeek(string course, SheetEntry sheet, SheetEntry week, List<string> known, int turn)
    {
        var isRevision = week.Name == Revision;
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
        SheetEntry[] plans = [.. sheet.Entries(isRevision ? Revision : letters.Length == 1 ? "sound" : "lesson")];
        return AddLevel(course, new Week(unit, turn, [], []), title, about, icons.Add(heard[0][0].Text, sheet), plans);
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

    private DocumentLink<LevelDocument> AddLevel(
        string course, Week week, string title, Translatable<string> about, DocumentLink<IconDocument> icon, SheetEntry[] plans)
    {
        var key = $"{course}/{week.Unit.Key}";
        var added = lessons.AddWeek(key, title, week, plans);
        return documents.Add(key, () => new LevelDocument
        {
            Name = title,
            DisplayName = texts[title],
            BookGuideSummary = about,
            Icon = icon,
            Lessons = added,
        });
    }

    /// <summary>Puts several weeks behind one card.</summary>
    private DocumentLink<LevelDocument> AddGroup(
        string course, string name, Translatable<string> about, DocumentLink<IconDocument>? icon, List<DocumentLink<LevelDocument>> weeks) =>
        documents.Add($"{course}/{name}", () => new LevelDocument
        {
            Name = name,
            DisplayName = texts[name],
            BookGuideSummary = about,
            Icon = icon,
            SubLevels = weeks,
        });
}
