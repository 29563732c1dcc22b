/*
 * Builds the tree of library categories from linked documents. From resolves the links one by one
 * and initializes a category for each, and Initialize calls From again for the subcategories. The
 * ids of the categories above are passed down the recursion, so that a cycle of links ends instead
 * of recursing forever. Activities go through two ActivityOf overloads: the outer one catches and
 * logs exceptions, and the inner one decides whether the activity gets data.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Classroom.Curriculum;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform;

/// <summary>A library category, with its activities and subcategories.</summary>
public sealed class CurriculumLibraryCategory : CurriculumObject
{
    public string? DisplayName { get; set; }

    /// <summary>The name in English, whatever the language of the interface.</summary>
    public string? AnalyticsName { get; set; }

    public CurriculumIcon? Icon { get; set; }

    public List<ClassroomActivity> Activities { get; set; } = [];

    public List<CurriculumLibraryCategory> SubCategories { get; set; } = [];

    public List<LibraryResourceEntryDocument?> Resources { get; set; } = [];

    /// <summary>Resolves links to categories in order, skipping any that are missing.</summary>
    public static IEnumerable<CurriculumLibraryCategory> From(IEnumerable<DocumentLink<LibraryCategoryDocument>>? links) => From(links, []);

    /// <summary>Not used at present.</summary>
    public void Initialize(LibraryCategoryDocument categoryDoc) => Initialize(categoryDoc, []);

    /// <summary>
    /// Runs lazily: links are resolved and errors logged only while the caller enumerates, and a
    /// second enumeration would build new categories. The callers here spread the result into a
    /// list at once.
    /// </summary>
    private static IEnumerable<CurriculumLibraryCategory> From(IEnumerable<DocumentLink<LibraryCategoryDocument>>? links, IReadOnlyCollection<DocumentID> path)
    {
        foreach (var link in links ?? [])
        {
            if (link?.Get() is not { } document)
                continue;
            // The path holds only the categories above this link, so one category may appear under
            // two parents. If A contains B and B links back to A, the inner A is skipped, while B
            // stays without it.
            if (path.Contains(document.ID))
            {
                Log.Error($"The library category {document} contains itself");
                continue;
            }

            var category = new CurriculumLibraryCategory();
            category.Initialize(document, path);
            yield return category;
        }
    }

    /// <summary>Returns an entry's activity, or null if it is unusable, so that the rest of the category still loads.</summary>
    private static ClassroomActivity? ActivityOf(LessonEntry? entry, LibraryCategoryDocument category)
    {
        try
        {
            return ActivityOf(entry);
        }
        catch (Exception e)
        {
            Log.Error($"An activity of the library category {category} can't be used: {e}");
            return null;
        }
    }

    private static ClassroomActivity? ActivityOf(LessonEntry? entry)
    {
        if (entry?.Activity is null)
            return null;
        // Both conditions are needed to load data: the activity's document names a required data
        // source, and the entry supplies data. Any other entry falls through to the version
        // without data.
        if (entry.Activity.Get()?.RequiredDataSource != null && entry.GetActivityData() is not null)
        {
            var loaded = LessonEntryLoader.GetCurriculumLessonEntry(entry);
            if (loaded.ActivityData == null)
                Log.Error($" no activity data specified, but activitiy requires it: {loaded.ClassroomActivity.Name}");
            // An entry whose data could not be loaded is still listed, with ActivityData.Default
            // in its place.
            return new ClassroomActivity(loaded.ClassroomActivity, loaded.ActivityData ?? ActivityData.Default, null);
        }

        // Without data, the library describes the activity but does not start it: see ClassroomActivity.IsValid.
        return entry.Activity.GetObject<ClassroomActivity>() is { } activity ? new ClassroomActivity(activity, null, null) : null;
    }

    private void Initialize(LibraryCategoryDocument document, IReadOnlyCollection<DocumentID> path)
    {
        ID = document.ID;
        Icon = CurriculumIcon.From(document.Icon);
        DisplayName = document.DisplayName.Current();
        AnalyticsName = document.DisplayName[CurriculumLanguage.English];
        // ActivityOf returns null for unusable entries and OfType removes them, so the list has no
        // gaps to check for.
        Activities = [.. document.CategoryActivityEntries.Select(entry => ActivityOf(entry, document)).OfType<ClassroomActivity>()];
        // The path is copied with this id appended, not changed in place, so sibling categories do
        // not see each other's ids.
        SubCategories = [.. From(document.SubCategories, [.. path, document.ID])];
        Resources = document.Resources.FromLinks();
    }
}
