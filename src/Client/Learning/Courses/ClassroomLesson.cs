using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Classroom.Curriculum;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Utility;

namespace Client.TeacherPlatform;

/// <summary>A lesson as the teacher sees it.</summary>
public sealed class ClassroomLesson : ISearchable
{
    /// <summary>The beginning of the line of the materials that lists the flashcards.</summary>
    public const string WordCards = "Vocab Flashcards:";

    /// <summary>The beginning of the line of the materials that lists the phonics cards.</summary>
    public const string SoundCards = "Phonemes:";

    /// <exception cref="FormatException">The lesson's id is not a GUID.</exception>
    public ClassroomLesson(CurriculumLesson curriculumLesson, CurriculumIcon? icon, string? parentCurriculumName)
    {
        Icon = icon;
        ParentCurriculumName = parentCurriculumName;
        Name = curriculumLesson.Name;
        Guid = Guid.Parse(curriculumLesson.ID.ToString() ?? "");
        DisplayName = curriculumLesson.DisplayName;
        FullDisplayName = curriculumLesson.FullDisplayName;
        LanguageFocus = curriculumLesson.LanguageFocus;
        Materials = curriculumLesson.Materials;
        StoryInstructions = curriculumLesson.StoryInstructions;
        var entries = curriculumLesson.LessonEntries ?? [];
        DigitalActivities = [.. entries.Select(entry => CreateLevelActivity(entry.ClassroomActivity, DataOf(entry, curriculumLesson)))];
    }

    /// <summary>All of the lesson's activities in order, including non-digital ones.</summary>
    public List<ClassroomActivity> DigitalActivities { get; }

    public string? DisplayName { get; }

    public string? FullDisplayName { get; }

    public Guid Guid { get; }

    public string? LanguageFocus { get; }

    /// <summary>The materials, one per line.</summary>
    public string? Materials { get; }

    public CurriculumIcon? Icon { get; }

    public string? Name { get; }

    public string? StoryInstructions { get; set; }

    /// <summary>The name of the level.</summary>
    public string? ParentCurriculumName { get; }

    /// <summary>Not used at present.</summary>
    public bool IsOpenToCurrentUser => true;

    public string? Key => Name;

    public List<string?> SupplementaryTerms => [Name, LanguageFocus, Materials, StoryInstructions];

    public static ClassroomActivity CreateLevelActivity(ClassroomActivity activity, ActivityData? activityData) => new(activity, activityData, null);

    public List<string> GetMaterialList() => string.IsNullOrWhiteSpace(Materials) ? [] : [.. Materials.Split('\n')];

    public string? GetDescription() => LanguageFocus;

    public string GetId() => Guid.ToString();

    public bool HasDigitalOnlyOption() => DigitalActivities.Count > 0;

    /// <summary>Returns the line of the materials that lists the flashcards.</summary>
    public string? GetFlashcards() => LineWith(WordCards);

    /// <summary>Returns the line of the materials that lists the phonics cards.</summary>
    public string? GetPhonicCards() => LineWith(SoundCards);

    public bool ShouldShowMaterialsPopup() => true;

    public override string? ToString() => Name;

    private static ActivityData DataOf(CurriculumLessonEntry entry, CurriculumLesson lesson)
    {
        if (!entry.ClassroomActivity.RequiresDataSource)
            return ActivityData.Default;
        if (entry.ActivityData == null)
            Log.Error($" no activity data specified, but activitiy requires it: {entry.ClassroomActivity.Name} lesson: {lesson.ID}");
        return entry.ActivityData ?? ActivityData.Default;
    }

    private string? LineWith(string start) => GetMaterialList().Find(line => line.StartsWith(start, StringComparison.Ordinal));
}
