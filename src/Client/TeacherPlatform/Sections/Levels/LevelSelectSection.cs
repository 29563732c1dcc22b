/*
 * Builds a grid of cards from a navigation package, which holds a course node, a list of courses
 * or a list of levels. Levels are first turned into a tree of CourseNode objects, so that top
 * levels and sub-levels go through the same GenerateContentForCourseNode. Clicking a card
 * navigates again: a course leads back to this page with its levels, a node with sub-nodes leads
 * back with that node, and a node with lessons leads to the lesson page. The pooled cards in
 * _cards are cleared and refilled on each visit, and their number drives both the colours and the
 * grid layout.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Levels.Levels;
using Client.Localisation;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using DefaultIcons = Client.Assets.Screens.Common_.QuestLog.ActivityType;
using Images = Client.Assets.Screens.TeacherPlatform.Levels_.Images;

namespace Client.TeacherPlatform.Sections.Levels;

/// <summary>The page on which a teacher chooses a course, and then one of its levels.</summary>
public sealed class LevelSelectSection(SceneObject sectionSceneObject) : Section<LevelsLayout>(sectionSceneObject)
{
    private const int PreparedCards = 8;

    /// <summary>
    /// Opening one of these courses switches the overview on regardless of the usual setting; see
    /// OpenCourse.
    /// </summary>
    private static readonly DocumentID[] CoursesWithOverview =
        [StaticCourseData.BlendedLessons, StaticCourseData.PhonicsCourse, StaticCourseData.TopicsReinforcements];

    private PooledList<LevelIcon> _cards = null!;
    /// <summary>
    /// Kept after the first load, so later visits reuse the same picture.
    /// </summary>
    private Future<Sprite>? _actionCardImage;

    /// <summary>Creates a request to show the levels of a course.</summary>
    public static NavigationPackage LevelsOf(CurriculumCourse course) => new()
    {
        Section = Section.LevelSelect,
        LevelsSectionDisplayMode = LevelsSectionDisplayMode.LevelSelection,
        Levels = course.Levels,
        OverrideBreadCrumbsName = course.DisplayName,
        AnalyticsName = course.Name,
    };

    /// <summary>Creates the node of a level, with nodes for its sub-levels.</summary>
    /// <param name="index">The index of the top level in its course, which determines the colour of the lessons.</param>
    public static CourseNode CreateNodesForLevel(Level level, int index) => new()
    {
        Name = level.GetDisplayTitle(),
        Id = level.Id,
        LoadThumbnail = level.LoadThumbnail,
        SubNodes = level.CurriculumSubLevels.Count == 0 ? null : level.CurriculumSubLevels.ConvertAll(subLevel => CreateNodesForLevel(subLevel, index)),
        LessonCollection = level.Lessons.Count == 0 ? null : new LessonCollectionNode
        {
            Guid = level.Id,
            Title = level.GetDisplayTitle(),
            LevelIndex = index,
            GuideUrl = level.GuideUrl,
            BookGuideSummary = level.BookGuideSummary,
            LoadThumbnail = level.LoadThumbnail,
            Lessons = level.Lessons,
        },
    };

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => true;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new LevelIcon(this);
    }

    protected override void PostLoad() => _cards = new PooledList<LevelIcon>(this, PreparedCards);

    /// <summary>
    /// The cards must exist before the grid is fitted to their number, and the content must have
    /// its new size before the view scrolls to the top.
    /// </summary>
    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        yield return GenerateContent(package);
        ForceRebuildIconGroupLayout();
        SetAsActiveSection();
        Layout.ScrollView.ScrollToTop();
    }

    private static void OpenCourse(CurriculumCourse course)
    {
        // Assigned for every course opened here, not just the listed ones, so that opening another
        // course sets the flag back to false.
        Platform.AlwaysAllowOverviewForSelectedCourse = CoursesWithOverview.Contains(course.ID);
        Platform.Navigation.NavigateTo(LevelsOf(course));
    }

    private IEnumerator GenerateContent(NavigationPackage package)
    {
        // A course node takes precedence over the display mode, because requests for sub-levels
        // carry only the node. Missing courses or levels count as empty lists and give a page
        // without cards.
        if (package.CourseNode != null)
            GenerateContentForCourseNode(package.CourseNode);
        else if (package.LevelsSectionDisplayMode == LevelsSectionDisplayMode.CourseSelection)
            yield return GenerateContentForCourseSelection(package.Courses ?? []);
        else
            yield return GenerateContentForLevelSelection(package, [.. package.Levels ?? []]);
    }

    private IEnumerator GenerateContentForCourseSelection(IEnumerable<CurriculumCourse> courses)
    {
        var defaultIcon = Asset.LoadAsync<Sprite>(DefaultIcons.Storybook, this);
        // Courses without levels are left out, as their page would be empty. ToList matters:
        // without it, the query would run again in the loop below and request the icons a second
        // time.
        var shown = courses.Where(static course => course.Levels.Count > 0).Select(course => (Course: course, Icon: course.Icon?.LoadIcon(this))).ToList();
        // Waits for the icons together and clears the old cards only afterwards, so the page does
        // not stand empty while they load. A course without an icon of its own gets the default
        // one.
        yield return NewBarrier([defaultIcon, .. shown.Select(static card => card.Icon)]);
        ClearCurrentIcons();
        foreach (var (course, icon) in shown)
            CreateLevelIcon(course.DisplayName, () => OpenCourse(course)).SetThumbnail(icon?.Value.Sprite ?? defaultIcon.Value);
    }

    private IEnumerator GenerateContentForLevelSelection(NavigationPackage package, List<Level> levels)
    {
        // Select passes the position of the level as the index, so the first level gets 0, and its
        // sub-levels inherit that number for the colour of their lessons.
        GenerateContentForCourseNode(new CourseNode { SubNodes = [.. levels.Select(CreateNodesForLevel)] });
        // TrueForAll is true for an empty list, hence the separate check of the count. One level
        // without a workbook is enough to leave the card out.
        if (levels.Count > 0 && levels.TrueForAll(static level => level.HasWorkbook()) && TeacherPages.Workbook(package.Series) is { } workbook)
            yield return CreateActionCard(Strings.Curriculum.Workbook, () => TeacherPages.Open(workbook));
    }

    private void GenerateContentForCourseNode(CourseNode top)
    {
        ClearCurrentIcons();
        // A node can give two cards, one for its own lessons and one for its sub-levels, or none
        // if it has neither. A level with 4 lessons and 2 sub-levels gives two cards here, and the
        // sub-levels appear after a click on the second.
        foreach (var node in top.SubNodes ?? [])
        {
            if (node.LessonCollection is { } lessons)
                CreateLevelIcon(lessons.Title, node, new() { Section = Section.LevelLessonSelect, LessonCollectionNode = lessons });
            if (node.SubNodes is { Count: > 0 })
                CreateLevelIcon(node.Name, node, new() { Section = Section.LevelSelect, CourseNode = node });
        }
    }

    /// <summary>Adds a card that performs an action instead of opening a level. Not used at present, because no level has a workbook.</summary>
    private IEnumerator CreateActionCard(string title, Action action)
    {
        _actionCardImage ??= Asset.LoadAsync<Sprite>(Images.Workbook, this);
        yield return _actionCardImage;
        CreateLevelIcon(title, action).SetThumbnail(_actionCardImage.Value);
    }

    /// <summary>
    /// Completes the destination with the node's name and connects it to a card. The thumbnail is
    /// handed over as a request and not waited for, so the card appears first and LevelIcon adds
    /// the picture once it has loaded.
    /// </summary>
    private void CreateLevelIcon(string? title, CourseNode node, CurriculumNavigationPackage destination)
    {
        destination.OverrideBreadCrumbsName = node.Name;
        destination.AnalyticsName = node.Name;
        CreateLevelIcon(title, () => Platform.Navigation.NavigateTo(destination)).SetThumbnail(node.LoadThumbnail?.Invoke(this));
    }

    /// <summary>
    /// Takes a card from the pool and resets its title, picture and colour, since it may still show
    /// those of an earlier use. The caller sets the thumbnail afterwards, because SetData clears
    /// it.
    /// </summary>
    private LevelIcon CreateLevelIcon(string? title, Action clicked)
    {
        var card = _cards.AddTo(Layout.IconGroupParent);
        card.SetData(title, thumbnail: null);
        // The card has just been added, so the count minus one is its position from zero: the
        // third card gets colour 2. The colour follows the position in the grid, not LevelIndex.
        card.SetColour(_cards.Shown.Count - 1);
        card.OnClick += clicked;
        return card;
    }

    private void ClearCurrentIcons() => _cards.Clear();

    private void ForceRebuildIconGroupLayout()
    {
        // The grid is fitted first, because the rebuild of the scroll content has to take its new
        // size into account.
        CardGrid.Fit(Layout.IconGroupParent, _cards.Shown.Count);
        UiLayout.RebuildNow(Layout.ScrollView.Content!);
    }
}
