using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using ClassroomLesson = Client.TeacherPlatform.ClassroomLesson;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the lessons of a week by choosing an activity for each line of their plans.</summary>
internal sealed class LessonBuilder(
    ContentContext context, DocumentCatalog documents, TextCatalog texts, ActivityCatalog activities, ActivityDataBuilder data)
{
    /// <summary>The folder with the sources of all lessons.</summary>
    public const string Folder = "curriculum/";

    /// <summary>The name of a unit's line that replaces an activity by another one.</summary>
    public const string Instead = "instead";

    /// <summary>The option of an activity in a plan that is played with words of an earlier unit.</summary>
    public const string Earlier = "earlier";

    /// <summary>The teaching material that stands for the flashcards of an earlier unit.</summary>
    private const string EarlierFlashcards = "earlier flashcards";

    /// <summary>Adds a lesson for each plan.</summary>
    /// <param name="title">The title of the week.</param>
    public List<DocumentLink<LessonDocument>> AddWeek(string key, Translatable<string> title, Week week, SheetEntry[] plans)
    {
        var played = new HashSet<(Activity, string)>();
        var playedWords = new HashSet<DocumentID>();
        var links = new List<DocumentLink<LessonDocument>>();
        // The games of a week go on dealing where those of the lesson before have stopped. Each lesson of a revision has words of its own.
        var dealer = data.Dealer(week.Unit.Words);
        foreach (var (index, plan) in plans.Index())
        {
            var unit = week.Unit.PartFor(index, plans.Length);
            if (unit != week.Unit)
                dealer = data.Dealer(unit.Words);
            var lesson = new Lesson(title, week, unit, week.RecalledIn(index), dealer, played, playedWords);
            links.Add(AddLesson($"{key}/{plan.Pair().Name}", $"{index + 1}", plan, lesson));
        }

        if (plans.Length > 1 && week.Unit.Letters.Length == 0)
            CheckPlayedWords(key, week.Unit, playedWords);
        return links;
    }

    private void CheckPlayedWords(string key, Unit unit, HashSet<DocumentID> played)
    {
        var others = unit.Words.Where(word => !played.Contains(word.Link.ID)).Select(static word => word.Text).ToArray();
        if (others.Length > 0)
            context.Problem(unit.Sheet.File, 0, key, $"no game of its lessons plays {string.Join(", ", others)}");
    }

    private DocumentLink<LessonDocument> AddLesson(string key, string number, SheetEntry plan, Lesson lesson)
    {
        var chosen = ChooseActivities(plan, lesson);
        NotePlayedWords(chosen, lesson);
        var needs = chosen.SelectMany(static entry => entry.Activity.Needs).Distinct().ToArray();
        return documents.Add(key, () => new LessonDocument
        {
            Name = $"{lesson.Title[Language.English]} {number}",
            DisplayName = texts.Format("Lesson {0}", number),
            FullDisplayName = FullName(lesson.Title, texts.Format("Lesson {0}", number)),
            LanguageFocus = texts.In(language => FocusOf(lesson.Unit, language)),
            LessonObjective = texts[plan.Pair().Text],
            Materials = texts.In(language => string.Join('\n', Materials(needs, lesson, language))),
            LessonEntries = [.. chosen.Select(static entry => entry.Entry)],
        });
    }

    private List<(SheetEntry Line, Activity Activity, LessonEntry Entry)> ChooseActivities(SheetEntry plan, Lesson lesson)
    {
        var chosen = new List<(SheetEntry Line, Activity Activity, LessonEntry Entry)>();
        foreach (var line in plan.Inside.Where(static line => line.Name != "about"))
        {
            if (Choose(line, lesson, [.. chosen.Select(static entry => entry.Activity)]) is { } choice)
                chosen.Add((line, choice.Activity, choice.Entry));
        }

        return chosen;
    }

    /// <summary>Adds the words that the games play to those of the week. Words of an earlier unit do not count.</summary>
    private void NotePlayedWords(IEnumerable<(SheetEntry Line, Activity Activity, LessonEntry Entry)> chosen, Lesson lesson)
    {
        foreach (var (line, activity, entry) in chosen)
        {
            if (line.Text != Earlier && activity.Game.Length > 0 && entry.WordListDataSource is { } list)
                lesson.PlayedWords.UnionWith(((WordListDataSourceDocument)documents.Get(list)).Words!.Select(static word => word.ID));
        }
    }

    /// <summary>
    /// Chooses one of a line's alternative activities, which take turns from week to week. Notes the choice for the later lessons of the week.
    /// </summary>
    /// <param name="chosen">The activities that the lesson already has.</param>
    /// <returns>Null if there are no words or other data for any of them. The lesson then skips the line.</returns>
    private (Activity Activity, LessonEntry Entry)? Choose(SheetEntry line, Lesson lesson, IReadOnlyList<Activity> chosen)
    {
        var unit = lesson.Unit;
        var dealer = lesson.Dealer;
        if (line.Text == Earlier)
        {
            if (lesson.Recalled == null)
                return null;
            unit = lesson.Recalled;
            dealer = data.Dealer(unit.Words);
        }

        var names = line.Name.Split('/', StringSplitOptions.TrimEntries);
        var candidates = names.Select((_, index) => names[(index + lesson.Week.Turn) % names.Length])
            .SelectMany(name => Candidates(name, line, unit))
            .OrderByDescending(candidate => candidate.IsReplaced ? Preference.LastResort : PreferenceOf(candidate.Activity, lesson, chosen))
            .Select(static candidate => candidate.Activity);
        // An instruction has room for the questions of one unit only, so a revision uses those of its first unit.
        var asking = unit.Revised.Count > 0 ? unit.Revised[0] : unit;
        foreach (var activity in candidates)
        {
            if (data.Entry(activity, unit, line, dealer) is not { } entry)
                continue;
            if (asking.Asked.Count > 0)
                entry.Activity = activities.WithQuestion(activity, AskedQuestion.Combine(asking.Asked), unit.Key);
            lesson.Played.Add((activity, unit.Key));
            return (activity, entry);
        }

        return null;
    }

    /// <summary>The activities for a name in a plan: the unit's replacements for it, followed by the named activity itself.</summary>
    private IEnumerable<(Activity Activity, bool IsReplaced)> Candidates(string name, SheetEntry line, Unit unit)
    {
        var replacements = unit.Sheet.Entries(Instead).Where(other => other.Pair().Name == name).ToArray();
        foreach (var replacement in replacements)
        {
            if (activities.Find(replacement.Pair().Text, replacement) is { } substitute)
                yield return (substitute, false);
        }

        if (activities.Find(name, line) is { } activity)
            yield return (activity, replacements.Length > 0);
    }

    private static Preference PreferenceOf(Activity activity, Lesson lesson, IReadOnlyList<Activity> chosen)
    {
        if (lesson.Week.Without.Contains(activity.Sheet.Name))
            return Preference.LastResort;
        if (chosen.Contains(activity))
            return Preference.AlreadyInLesson;
        if (!ActivityDataBuilder.IsOfUnit(activity))
            return Preference.Game;
        return lesson.Played.Contains((activity, lesson.Unit.Key)) ? Preference.PlayedThisWeek : Preference.OfUnit;
    }

    /// <summary>The words of a lesson, and the questions that children ask with them.</summary>
    private static string FocusOf(Unit unit, Language language)
    {
        var asked = unit.Asked.Select(asked => $"{TextCatalog.Form(asked.Question, language)} {TextCatalog.Form(asked.Answers, language)}");
        return string.Join('\n', asked.Prepend(Listed(unit.Words, language)));
    }

    private static string Listed(IEnumerable<TaughtWord> words, Language language) =>
        string.Join(", ", words.Select(word => TextCatalog.Form(word.Forms, language)));

    /// <summary>Joins the names of a level and a lesson. The program takes the part before the hyphen for the name of the level.</summary>
    private static Translatable<string> FullName(Translatable<string> level, Translatable<string> lesson)
    {
        var name = new Translatable<string>();
        foreach (var language in Enum.GetValues<Language>().Where(language => level.HasValue(language) || lesson.HasValue(language)))
            name[language] = $"{level[language]} - {lesson[language]}";
        return name;
    }

    /// <summary>The lines of the list of teaching materials, with the cards that the lesson needs.</summary>
    private IEnumerable<string> Materials(string[] needs, Lesson lesson, Language language)
    {
        var cards = needs.Contains("@Flashcards") ? lesson.Unit.Words : [];
        if (cards.Count > 0)
            yield return $"{ClassroomLesson.WordCards} {Listed(cards, language)}";
        if (needs.Contains("@PhonicsCards"))
            yield return $"{ClassroomLesson.SoundCards} {string.Join(", ", lesson.Unit.Letters)}";
        foreach (var thing in needs.Where(static thing => thing[0] != '@'))
        {
            var name = texts.Find(language, thing).UppercaseFirst();
            if (thing != EarlierFlashcards)
            {
                yield return name;
                continue;
            }

            // In the first week the earlier words are the lesson's own, whose cards have already been listed.
            var earlier = (lesson.Recalled ?? lesson.Unit).Words.Except(cards).ToArray();
            if (earlier.Length > 0)
                yield return $"{name}: {Listed(earlier, language)}";
        }
    }

    /// <summary>The suitability of an activity for a lesson, from worst to best.</summary>
    private enum Preference
    {
        /// <summary>The term leaves it out, or the unit replaces it.</summary>
        LastResort,
        AlreadyInLesson,

        /// <summary>The unit's own song or book, which an earlier lesson of the week has played.</summary>
        PlayedThisWeek,
        Game,

        /// <summary>The unit's own song or book.</summary>
        OfUnit,
    }

    /// <summary>A lesson that is being planned.</summary>
    /// <param name="Title">The title of the week.</param>
    /// <param name="Unit">The unit that it teaches; in a revision, only a part of its words.</param>
    /// <param name="Recalled">The earlier unit whose words it repeats, or null.</param>
    /// <param name="Dealer">Deals the words of the unit to its games.</param>
    /// <param name="Played">The activities of this week's lessons so far, with the keys of their units.</param>
    /// <param name="PlayedWords">The ids of the words in the games of this week's lessons so far.</param>
    private sealed record Lesson(
        Translatable<string> Title, Week Week, Unit Unit, Unit? Recalled, WordDealer Dealer, HashSet<(Activity Activity, string Unit)> Played,
        HashSet<DocumentID> PlayedWords);
}
