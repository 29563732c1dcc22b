/*
 * Fills one page with category buttons and doubles as both levels of the library's category tree.
 * A click goes to CategorySelected, which navigates back to this section while the category has
 * subcategories and to the library page once it has none. The category travels in the navigation
 * package, and ShowInternal reads it there to choose between subcategories and the top level.
 * Buttons come from a pool that is emptied and refilled on each show.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategories;
using Client.Localisation;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.General;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The page that lists the library's categories, or the subcategories of one category.</summary>
public sealed class LibraryCategoriesSection(SceneObject sectionSceneObject) : Section<LibraryCategoriesLayout>(sectionSceneObject)
{
    private const int PreparedButtons = 6;

    private PooledList<LibraryCategoryPhysical> _buttons = null!;

    /// <summary>Returns the categories that the teacher's courses add to the library.</summary>
    public static IEnumerable<CurriculumLibraryCategory> GatherAllowedCourseCategories() =>
        UserCourseData.GetAllUserCourses().SelectMany(static course => course.Categories ?? []);

    public static void CategorySelected(CurriculumLibraryCategory category)
    {
        var hasSubcategories = category.SubCategories.Count > 0;
        var package = new NavigationPackage
        {
            Section = hasSubcategories ? Section.LibraryCategories : Section.Library,
            ActivityCategory = category,
            AnalyticsName = category.AnalyticsName,
        };
        // This section's own breadcrumb name is the general word for categories, so a subcategory
        // page needs the category's name instead.
        if (hasSubcategories)
            package.OverrideBreadCrumbsName = category.DisplayName;
        Platform.Navigation.NavigateTo(package);
    }

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => package.ActivityCategory != null;

    public override string BreadCrumbName(NavigationPackage package) => Strings.Dashboard.Library.Filters.Categories;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new LibraryCategoryPhysical(this);
    }

    protected override void PostLoad() => _buttons = new PooledList<LibraryCategoryPhysical>(this, PreparedButtons);

    /// <summary>
    /// Clearing comes first because the grid is fitted to the number of shown buttons, which must
    /// not include those of the previous visit.
    /// </summary>
    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        Clear();
        // Of several categories with the same display name, the first is kept. At the top level
        // the curriculum's own categories come before those of the courses, so they win.
        PopulateCategories((package.ActivityCategory?.SubCategories ?? TopCategories()).DistinctBy(static category => category.DisplayName));
        CardGrid.Fit(Layout.ScrollArea, _buttons.Shown.Count);
        SectionSceneObject.Require("Title").Active = package.ActivityCategory == null;
        SetAsActiveSection();
        SectionSceneObject.GetBelow<UiScrollView>()[0].ScrollToTop();
        yield break;
    }

    private static IEnumerable<CurriculumLibraryCategory> TopCategories() =>
        (CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>().FirstOrDefault()?.Categories ?? []).Concat(GatherAllowedCourseCategories());

    private void Clear() => _buttons.Clear();

    private void PopulateCategories(IEnumerable<CurriculumLibraryCategory> categories)
    {
        foreach (var category in categories)
            CreateLibraryCategoryButtonPhysical(category, CategorySelected);
    }

    /// <summary>
    /// The button joins the pool's shown list before the arguments are evaluated, so the count
    /// already includes it: the first button gets colour index 0, the second 1.
    /// </summary>
    private void CreateLibraryCategoryButtonPhysical(CurriculumLibraryCategory category, Action<CurriculumLibraryCategory> onClick) =>
        _buttons.AddTo(Layout.ScrollArea).SetData(category, _buttons.Shown.Count - 1, onClick);
}
