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

/// <summary>The shelves of the library, or those within one.</summary>
public sealed class LibraryCategoriesSection(SceneObject sectionSceneObject) : Section<LibraryCategoriesLayout>(sectionSceneObject)
{
    private const int PreparedButtons = 6;

    private PooledList<LibraryCategoryPhysical> _buttons = null!;

    /// <summary>What the teacher's courses add to the library.</summary>
    public static IEnumerable<CurriculumLibraryCategory> GatherAllowedCourseCategories() =>
        UserCourseData.GetAllUserCourses().SelectMany(static course => course.Categories ?? []);

    public static void CategorySelected(CurriculumLibraryCategory category) => Platform.Navigation.NavigateTo(new NavigationPackage
    {
        Section = category.SubCategories.Count > 0 ? Section.LibraryCategories : Section.Library,
        ActivityCategory = category,
        OverrideBreadCrumbsName = category.DisplayName,
    });

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => package.ActivityCategory != null;

    public override string BreadCrumbName(NavigationPackage package) => Strings.Dashboard.Library.Filters.Categories;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new LibraryCategoryPhysical(this);
    }

    protected override void PostLoad() => _buttons = new PooledList<LibraryCategoryPhysical>(this, PreparedButtons);

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        _buttons.Clear();
        var categories = package.ActivityCategory?.SubCategories ?? TopCategories();
        foreach (var category in categories.Where(HasAnything).DistinctBy(static category => category.DisplayName))
            _buttons.AddTo(Layout.ScrollArea).SetData(category, _buttons.Shown.Count - 1);
        CardGrid.Fit(Layout.ScrollArea, _buttons.Shown.Count);
        SectionSceneObject.Find("Title")!.Active = package.ActivityCategory == null;
        SetAsActiveSection();
        SectionSceneObject.GetBelow<UiScrollView>()[0].ScrollToTop();
        yield break;
    }

    // Looked up each time: another teaching culture brings another library.
    private static IEnumerable<CurriculumLibraryCategory> TopCategories() =>
        (CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>().FirstOrDefault()?.Categories ?? []).Concat(GatherAllowedCourseCategories());

    private static bool HasAnything(CurriculumLibraryCategory category) =>
        category.SubCategories.Exists(HasAnything) || Library.ActivitiesOf(category).Any() || Library.ResourcesOf(category).Any();
}
