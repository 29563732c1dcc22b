using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Fills the plans of a week's lessons with activities.</summary>
internal sealed class LessonBuilder(
    ContentContext context, DocumentCatalog documents, TextCatalog texts, ActivityCatalog activities, ActivityDataBuilder data)
{
    public const string Folder = "curriculum/";

    /// <summary>Has a file for each lesson that its author took out of the plans.</summary>
    public const string OwnLessons = Folder + "lessons/";

    /// <summary>The line of a unit that replaces an activity.</summary>
    public const string Instead = "instead";

    /// <summary>The option of an activity, in a plan, that is played with words of an earlier unit.</summary>
    private const string Earlier = "earlier";

    /// <summary>The teaching material of a carpet activity with that option.</summary>
    private const string EarlierFlashcards = "earlier flashcards";

    public List<DocumentLink<LessonDocument>> AddWeek(string key, string title, Week week, SheetEntry[] plans)
    {
        var played = new HashSet<(Activity, string)>();
        var links = new List<DocumentLink<LessonDocument>>();
        foreach (var (place, plan) in plans.Index())
        {
            var lesson = new Lesson(title, week, week.Unit.PartFor(place, plans.Length), week.RecalledIn(place), played);
            links.Add(AddLesson($"{key}/{plan.Pair().Name}", $"{place + 1}", plan, lesson));
        }

        return links;
    }

    private DocumentLink<LessonDocument> AddLesson(string key, string number, SheetEntry plan, Lesson lesson)
    {
        var aim = plan.Pair().Text;
        var file = $"{OwnLessons}{key}.txt";
        if (context.IsWritten(file))
        {
            plan = SheetEntry.Read(context, file);
            aim = plan["about"];
        }

        var dealer = new WordDealer(lesson.Unit.Words);
        var chosen = new List<(SheetEntry Line, Activity Activity, LessonEntry Entry)>();
        foreach (var line in plan.Inside.Where(static line => line.Name != "about"))
        {
            if (Choose(line, lesson, dealer, [.. chosen.Select(static entry => entry.Activity)]) is { } choice)
                chosen.Add((line, choice.Activity, choice.Entry));
        }

        var needs = chosen.SelectMany(static entry => entry.Activity.Needs).Distinct().ToArray();
        var link = documents.Add(key, () => new LessonDocument
        {
            Name = $"{lesson.Title} {number}",
            DisplayName = texts.Format("Lesson {0}", number),
            FullDisplayName = Joined(texts[lesson.Title], texts.Format("Lesson {0}", number)),
            LanguageFocus = texts.In(language => FocusOf(lesson.Unit, language)),
            LessonObjective = texts[aim],
            Materials = texts.In(language => string.Join('\n', Materials(needs, lesson, language))),
            LessonEntries = [.. chosen.Select(static entry => entry.Entry)],
        });
        if (!context.IsWritten(file))
            context.AddSource(file, Encoding.UTF8.GetBytes(Write(aim, chosen)));
        return link;
    }

    /// <summary>Chooses one of a line's activities, which take turns. Skips a line that the unit cannot fill.</summary>
    private (Activity Activity, LessonEntry Entry)? Choose(SheetEntry line, Lesson lesson, WordDealer dealer, IReadOnlyList<Activity> before)
    {
        var unit = lesson.Unit;
        if (line.Text == Earlier)
        {
            if (lesson.Recalled == null)
                return null;
            unit = lesson.Recalled;
            dealer = new WordDealer(unit.Words);
        }

        var names = line.Name.Split('/', StringSplitOptions.TrimEntries);
        var found = names.Select((_, place) => names[(place + lesson.Week.Turn) % names.Length])
            .SelectMany(name => Candidates(name, line, unit))
            .OrderByDescending(candidate => candidate.IsReplaced ? 0 : Preference(candidate.Activity, lesson, before))
            .Select(static candidate => candidate.Activity);
        foreach (var activity in found)
        {
            if (data.Entry(activity, unit, line, dealer) is not { } entry)
                continue;
            if (unit.Asked is [var asked, ..])
                entry.Activity = activities.WithQuestion(activity, asked, unit.Key);
            lesson.Played.Add((activity, unit.Key));
            return (activity, entry);
        }

        return null;
    }

    /// <summary>The activities for a line of a plan: first the unit's own replacements, then the named activity itself.</summary>
    private IEnumerable<(Activity Activity, bool IsReplaced)> Candidates(string name, SheetEntry line, Unit unit)
    {
        var replacements = unit.Sheet.Entries(Instead).Where(other => other.Pair().Name == name).ToArray();
        foreach (var replacement in replacements)
        {
            if (activities.Find(replacement.Pair().Text, replacement) is { } better)
                yield return (better, false);
        }

        if (activities.Find(name, line) is { } activity)
            yield return (activity, replacements.Length > 0);
    }

    /// <summary>The unit's own rhyme, song or book comes before the games. Nothing is repeated while there is something else.</summary>
    private static int Preference(Activity activity, Lesson lesson, IReadOnlyList<Activity> before)
    {
        if (lesson.Week.Without.Contains(activity.Sheet.Name))
            return 0;
        if (before.Contains(activity))
            return 1;
        if (!ActivityDataBuilder.IsOfUnit(activity))
            return 3;
        return lesson.Played.Contains((activity, lesson.Unit.Key)) ? 2 : 4;
    }

    /// <summary>The words of a lesson, and the questions that children ask with them.</summary>
    private static string FocusOf(Unit unit, Language language)
    {
        var asked = unit.Asked.Select(asked => $"{TextCatalog.Form(asked.Question, language)} {TextCatalog.Form(asked.Answer, language)}");
        return string.Join('\n', asked.Prepend(Listed(unit.Words, language)));
    }

    private static string Listed(IEnumerable<TaughtWord> words, Language language) =>
        string.Join(", ", words.Select(word => TextCatalog.Form(word.Forms, language)));

    /// <summary>The part before the hyphen serves as the name of the level.</summary>
    private static Translatable<string> Joined(Translatable<string> level, Translatable<string> lesson)
    {
        var name = new Translatable<string>();
        foreach (var language in Enum.GetValues<Language>().Where(language => level.HasValue(language) || lesson.HasValue(language)))
            name[language] = $"{level[language]} - {lesson[language]}";
        return name;
    }

    private IEnumerable<string> Materials(string[] needs, Lesson lesson, Language language)
    {
        var cards = needs.Contains("@Flashcards") ? lesson.Unit.Words : [];
        // The program looks for these two by their English names.
        if (cards.Count > 0)
            yield return "Vocab Flashcards: " + Listed(cards, language);
        if (needs.Contains("@PhonicsCards"))
            yield return "Phonemes: " + string.Join(", ", lesson.Unit.Letters);
        foreach (var thing in needs.Where(static thing => thing[0] != '@'))
        {
            var name = texts.Find(language, thing).UppercaseFirst();
            if (thing != EarlierFlashcards)
            {
                yield return name;
                continue;
            }

            // The first week comes back to its own words, whose cards are listed already.
            var earlier = (lesson.Recalled ?? lesson.Unit).Words.Except(cards).ToArray();
            if (earlier.Length > 0)
                yield return $"{name}: {Listed(earlier, language)}";
        }
    }

    /// <summary>The lesson as a file that its author could go on with.</summary>
    private string Write(string aim, IEnumerable<(SheetEntry Line, Activity Activity, LessonEntry Entry)> entries)
    {
        var text = new StringBuilder($"about  {aim}\n");
        foreach (var (line, activity, entry) in entries)
        {
            var link = entry.WordListDataSource ?? (DocumentLink?)entry.PhonicsLevelDataSource ?? entry.PhonicsWordListDataSource;
            var given = line.Text == Earlier ? Earlier : link != null ? documents.NameOf(link) : "";
            text.Append($"{activity.Sheet.Name,-20}  {given}".TrimEnd()).Append('\n');
        }

        return text.ToString();
    }

    /// <summary>A lesson that is being planned.</summary>
    /// <param name="Unit">What it is about; in a revision, its part of the words.</param>
    /// <param name="Recalled">The earlier unit that it comes back to.</param>
    /// <param name="Played">The activities of this week's lessons so far, with the units whose songs and books they play.</param>
    private sealed record Lesson(string Title, Week Week, Unit Unit, Unit? Recalled, HashSet<(Activity Activity, string Unit)> Played);
}
