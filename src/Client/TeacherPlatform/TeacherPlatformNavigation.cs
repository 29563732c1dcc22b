/*
 * Owns the banner, the sections and the links to earlier pages, and takes page changes through one
 * path. NavigateTo accepts a request from a side bar tab, a link or another caller, and Begin
 * creates the _navigating transient, blocks input and tells the section to show itself. When that
 * transient ends, Finish either records the page or, if the section has not arrived, restores the
 * old tab and reports the problem. Requests made while _navigating is alive are dropped. The
 * platform's Layout must be bound before construction, and SectionMapping is filled after the
 * sections are created.
 */
using System;
using System.Linq;
using Client.Account;
using Client.Layouts.TeacherPlatform.TeacherPlatform;
using Client.Localisation;
using Client.TeacherPlatform.Sections.DunmarrowLessons;
using Client.TeacherPlatform.Sections.InspectClass;
using Client.TeacherPlatform.Sections.LessonPreview;
using Client.TeacherPlatform.Sections.Levels;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Sections.PlayLessons;
using EngineWidgets;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform;

/// <summary>Switches between the sections of the classroom, one transition at a time.</summary>
public sealed class TeacherPlatformNavigation
{
    public const string NavigationAnalyticsKey = "Classroom/Navigate/";

    private readonly TeacherPlatform _platform;
    private readonly TeacherPlatformLayout _layout;
    /// <summary>
    /// The latest navigation. It is not reset to null when it ends, so test it through
    /// IsNavigating.
    /// </summary>
    private Transient? _navigating;

    public TeacherPlatformNavigation(TeacherPlatform platform)
    {
        _platform = platform;
        _layout = platform.Layout;
        Banner = new Banner(_layout.Banner, platform);
        Banner.ProfileButtonClicked += platform.ProfileButtonClicked;
        Loading = platform.NewCoroutine(Banner.Load);
        BreadCrumbs = new TeacherPlatformBreadCrumbs(_layout.BreadCrumbLinks, this);
        _layout.LoadingIcon.Active = false;

        // A choice needs levels and at least one of phonics and topics. With levels and topics it
        // is offered; with levels alone it is not, and the choice becomes Blended unless a forced
        // one is set.
        AllowCurriculumSelection = CurriculumBranding.HasLevels && (CurriculumBranding.HasPhonics || CurriculumBranding.HasTopics);
        if (!AllowCurriculumSelection)
            platform.SetCurriculumChoice(CurriculumChoice.Blended);

        LevelSelectSection = platform.SetDependant(new LevelSelectSection(_layout.LevelsPanel));
        LibraryCategoriesSection = platform.SetDependant(new LibraryCategoriesSection(_layout.LibraryCategories));
        Library = platform.SetDependant(new Library(_layout.LibraryPanel));
        PlayLessons = platform.SetDependant(new PlayLessonsSection(_layout.PlayLessonPanel));
        InspectClass = platform.SetDependant(new InspectClass(_layout.InspectClassPanel));
        LessonPreview = platform.SetDependant(new LessonPreview(_layout.LessonPreviewPanel));
        LessonSelectSection = platform.SetDependant(new LessonSelectSection(_layout.LevelPanel));
        // An empty list can mean that the school has no lessons of its own or that they have not
        // loaded yet, so the other branch leaves the decision to AddMyLessons.
        if (School.CustomLessons.Count > 0)
            MyLessonsSection = platform.SetDependant(new MyLessonsSection(_layout.LessonsPanel));
        else
            School.WhenLoadedLate(AddMyLessons);
        // Comes after the sections are created, since the mapping is built from this object's
        // sections and Begin throws for a section that it lacks.
        SectionMapping.Initialize(this);
        SetUpSideBar();

        // The event is static, so it would keep this object alive and reload pages of a closed
        // classroom if the handler below did not remove it.
        CollectionManager.OnTeachingCultureContentLoaded += ReloadCurrentBreadcrumbs;
        platform.Deleted += _ =>
        {
            CollectionManager.OnTeachingCultureContentLoaded -= ReloadCurrentBreadcrumbs;
            SectionMapping.Clear();
        };
    }

    /// <summary>The section that the last completed navigation opened.</summary>
    public Section CurrentSection => CurrentNavigationPackage?.Section ?? Section.AdminSection;

    /// <summary>The request of the last completed navigation; null before the first.</summary>
    public NavigationPackage? CurrentNavigationPackage { get; private set; }

    public Banner Banner { get; }

    public LevelSelectSection LevelSelectSection { get; }

    public LibraryCategoriesSection LibraryCategoriesSection { get; }

    public Library Library { get; }

    public PlayLessonsSection PlayLessons { get; }

    public InspectClass InspectClass { get; }

    public LessonPreview LessonPreview { get; }

    /// <summary>The page of the school's own lessons; null for a school without any, or if they have not loaded yet.</summary>
    public MyLessonsSection? MyLessonsSection { get; private set; }

    /// <summary>Whether the teacher may open the page of the school's own lessons.</summary>
    public bool OffersMyLessons => AllowsMyLessons && MyLessonsSection != null;

    /// <summary>Whether the school may have lessons of its own that have not loaded yet.</summary>
    public bool AreMyLessonsMissing => AllowsMyLessons && MyLessonsSection == null && !School.HasLoadedCustomLessons;

    public LessonSelectSection LessonSelectSection { get; }

    public TeacherPlatformBreadCrumbs BreadCrumbs { get; }

    /// <summary>Whether the teacher may choose between lessons with materials and lessons on the screen alone.</summary>
    /// <remarks>It has no effect at present: see <see cref="Utility.MaterialsListPopup"/>.</remarks>
    public bool AllowCurriculumSelection { get; }

    /// <summary>
    /// Ends when the banner has loaded. It says nothing about the sections, which have their own
    /// Loading.
    /// </summary>
    public Transient Loading { get; }

    /// <summary>
    /// Serves as the guard against a second navigation, and as one reason to show the loading icon.
    /// </summary>
    public bool IsNavigating => Transient.IsNotNullAndNotDeleted(_navigating);

    private static ISchoolStore School => Pellora.ClassroomService!.School;

    private static bool AllowsMyLessons => CurriculumBranding.HasMyLessons && !WrenfoldApp.Product.DisableMyLessons;

    public bool IsBannerIdle() => Banner.IsIdle;

    public void NavigateTo(Section section, bool shouldClearBreadCrumbs = false, bool shouldAddToBreadCrumb = true, Transient? navigationCompleted = null) =>
        NavigateTo(new NavigationPackage { Section = section }, shouldClearBreadCrumbs, shouldAddToBreadCrumb, navigationCompleted);

    /// <summary>Opens a section, blocking all input until it is shown. During another navigation the request is ignored.</summary>
    /// <param name="navigationCompleted">A transient to end when the running navigation ends.</param>
    public void NavigateTo(
        NavigationPackage package, bool shouldClearBreadCrumbs = false, bool shouldAddToBreadCrumb = true, Transient? navigationCompleted = null)
    {
        // During another navigation the package is dropped, not queued, but the caller's transient
        // is still tied to the running navigation below.
        if (!IsNavigating)
        {
            // Begin throws for a missing section, and nothing else would end the caller's transient.
            if (!SectionMapping.Has(package.Section))
                navigationCompleted?.Delete();
            Begin(package, shouldClearBreadCrumbs, shouldAddToBreadCrumb);
        }

        // Here _navigating cannot be null: either a navigation was already running or Begin has
        // just created one. A transient that the caller has already ended is left alone.
        if (navigationCompleted is { IsDeleted: false })
            navigationCompleted.DependsOn(_navigating!);
    }

    /// <summary>Shows the icon beside the page while another page or the selected class is loading, and hides it otherwise.</summary>
    public void UpdateLoadingIcon() => _layout.LoadingIcon.Active = IsNavigating || InspectClass.IsWaitingForClass;

    /// <summary>
    /// Goes through NavigateTo, so it is ignored during another navigation. With an empty history
    /// it does nothing.
    /// </summary>
    public void ReloadCurrentBreadcrumbs() => BreadCrumbs.ReloadCurrent();

    /// <summary>
    /// The history lists the newest page first, so it is reversed to give the path from the oldest.
    /// Courses followed by the preview of a lesson named "Red Hat" gives
    /// "Classroom/Navigate/Courses/LessonPreview/RedHat". Pages without an analytics name are left
    /// out.
    /// </summary>
    public void SendNavigationAnalytics() => Send(NavigationAnalyticsKey + string.Join('/', BreadCrumbs.History.Reverse()
        .Where(static package => !string.IsNullOrEmpty(package.AnalyticsName))
        .Select(static package => StringUtility.RemoveWhiteSpace(package.AnalyticsName!))));

    private static void Send(string name) => Pellora.BaseService!.Analytics.SendAnalyticEvent(name);

    /// <summary>
    /// Begin stores the result in the package, so a page reopened from the history passes through
    /// here again and must get the same name. A PlayLessons request without a lesson falls to the
    /// last case and keeps the name that it came with.
    /// </summary>
    private static string? AnalyticsNameOf(NavigationPackage package) => package.Section switch
    {
        Section.InspectClass or Section.ClassStudents or Section.MyLessonsSection => package.Section.ToString(),
        Section.LessonPreview => $"LessonPreview/{package.Lesson?.Name}",
        Section.Library or Section.LibraryCategories => package.ActivityCategory?.AnalyticsName ?? package.Section.ToString(),
        Section.PlayLessons when package.Lesson is { } lesson => $"{lesson.Name} ({lesson.GetId()})",
        _ => package.AnalyticsName,
    };

    /// <summary>Replaces the choice between courses by the levels of the course if there is only one.</summary>
    private static NavigationPackage SkipSingleCourse(NavigationPackage package) =>
        package is { Section: Section.LevelSelect, LevelsSectionDisplayMode: LevelsSectionDisplayMode.CourseSelection }
            && package.Courses?.ToList() is [var only]
            ? LevelSelectSection.LevelsOf(only)
            : package;

    private void SetUpSideBar()
    {
        var product = WrenfoldApp.Product;
        // Destinations are functions because they are needed at the click, not now: the platform's
        // list of courses is still empty while the side bar is set up.
        Connect(_layout.DunmarrowLessonsTabControl, isOffered: true, () => _platform.CurriculumNavigationPackage);
        Connect(_layout.LibraryTabControl, !product.DisableLibrary, static () => new() { Section = Section.LibraryCategories });
        Connect(_layout.MyClassesTabControl, CurriculumBranding.HasOneTouchStart, static () => new() { Section = Section.InspectClass });
        // The tab is connected even if it is hidden for now, so AddMyLessons has no more to do
        // than make it visible.
        Connect(_layout.MyLessonsTabControl, OffersMyLessons, static () => new() { Section = Section.MyLessonsSection });
        _layout.SupportButton.SceneObject.Active = TeacherPlatform.SupportUrl != null;
        _layout.SupportButton.OnClick += _platform.OpenSupportPage;
    }

    /// <summary>Adds the page of the school's own lessons, which loaded after the classroom had opened.</summary>
    private void AddMyLessons()
    {
        // The lessons may arrive after the classroom was closed, or turn out to be none, and then
        // the tab stays hidden.
        if (_platform.IsDeleted || School.CustomLessons.Count == 0)
            return;
        var section = _platform.SetDependant(new MyLessonsSection(_layout.LessonsPanel));
        // The property is set after the section has loaded, so that OffersMyLessons does not offer
        // a page that cannot be shown yet. Loading also ends if the section is deleted first,
        // hence the check.
        section.Loading.Deleted += _ =>
        {
            if (section.IsDeleted)
                return;
            MyLessonsSection = section;
            // The mapping was built without this section, and Begin would throw for it if the
            // mapping were not built again.
            SectionMapping.Initialize(this);
            _layout.MyLessonsTabControl.SceneObject.Active = OffersMyLessons;
        };
    }

    private void Connect(TabControl tab, bool isOffered, Func<NavigationPackage> destination)
    {
        tab.TabGroup = _layout.SideBarTabGroup;
        tab.SceneObject.Active = isOffered;
        // The event is also raised when a tab is switched off, which must not navigate. A click on
        // a tab starts a new line of links.
        tab.ValueChanged += isOn =>
        {
            if (isOn)
                NavigateTo(destination(), shouldClearBreadCrumbs: true);
        };
    }

    /// <summary>
    /// Related sections share a tab. Playing a lesson has none, so the tab that was lit stays lit.
    /// The last case also covers AdminSection, which CurrentSection reports before the first
    /// navigation.
    /// </summary>
    private TabControl? TabOf(Section section) => section switch
    {
        Section.InspectClass or Section.ClassStudents => _layout.MyClassesTabControl,
        Section.MyLessonsSection => _layout.MyLessonsTabControl,
        Section.Library or Section.LibraryCategories => _layout.LibraryTabControl,
        Section.PlayLessons => null,
        _ => _layout.DunmarrowLessonsTabControl,
    };

    private void Begin(NavigationPackage package, bool shouldClearBreadCrumbs, bool shouldAddToBreadCrumb)
    {
        // Comes first because it throws for a missing section. At this point no input is blocked
        // and no navigation has begun, so nothing is left hanging.
        var section = package.GetSection();
        // Just the section receives the replaced request. The history keeps the original, so with
        // a single course the teacher sees its levels while the link and the analytics name stay
        // those of the courses page.
        var shown = SkipSingleCourse(package);
        _navigating = _platform.NewTransient("Navigation");
        // The same transient guards against a second navigation and holds the input block, so both
        // end together.
        _platform.BlockAllInput(_navigating);
        TabOf(package.Section)?.ToggleVisuals(true);
        package.AnalyticsName = AnalyticsNameOf(package);
        // Must follow the creation of _navigating, which decides whether the icon is shown.
        UpdateLoadingIcon();
        // Attached before Show, so that a section that ends the transient at once still reaches
        // Finish. The transient also ends with the platform, and then there is no page left to
        // update.
        _navigating.Deleted += _ =>
        {
            if (!_platform.IsDeleted)
                Finish(package, shouldClearBreadCrumbs, shouldAddToBreadCrumb);
        };
        section.Show(shown, _navigating);
    }

    private void Finish(NavigationPackage package, bool shouldClearBreadCrumbs, bool shouldAddToBreadCrumb)
    {
        UpdateLoadingIcon();
        // If the page failed to open, the previous one is still shown.
        if (!package.GetSection().HasArrived)
        {
            // Begin has already lit the tab of the requested page, so the light goes back to the
            // page still on the screen. The current request and the history have not been touched.
            // If the first navigation fails, this lights the Dunmarrow tab.
            TabOf(CurrentSection)?.ToggleVisuals(true);
            _platform.DisplayConnectionProblem(Strings.Connection.Error.NotLoaded);
            return;
        }

        // Set on success alone. The platform's welcome waits for the first value before it treats
        // the page as visible.
        CurrentNavigationPackage = package;
        BreadCrumbs.Visible = package.GetSection().ShouldDisplayBreadCrumbs(package);
        // Clearing comes before adding, so a tab click after three pages leaves one link, that of
        // the new page. It waits until the page has arrived, so a failed request keeps the old
        // links.
        if (shouldClearBreadCrumbs)
            BreadCrumbs.Clear();
        // A played lesson gets its own analytics event and no link, which leaves the page it was
        // started from on top of the history.
        if (package.Section == Section.PlayLessons)
        {
            Send("Classroom/PlayLesson/" + package.AnalyticsName);
        }
        else if (shouldAddToBreadCrumb)
        {
            // The page must be in the history first, because the analytics path is read from
            // there.
            BreadCrumbs.Add(package);
            SendNavigationAnalytics();
        }
        else
        {
            // Reached by a link or a reload. With Courses, a level and a lesson in the history,
            // going back to the level removes the lesson. Reloading the page on top removes
            // nothing, and a page that is not in the history leaves it unchanged.
            BreadCrumbs.ShortenTo(package);
        }
    }
}
