/*
 * Draws the debug pages used when the app is not the World edition, choosing by the shared _state.
 * DebugMenuItems calls Draw and adds the back button itself. The pages change automation goals,
 * the assumed location for content delivery, and what the classroom shows. Classroom changes are
 * made by building a NavigationPackage and passing it to the platform's navigation, which can be
 * null while the platform is loading.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data.Documents;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.UIs.DebugMenu;

/// <summary>The debug pages of the Teacher Platform edition.</summary>
public sealed class DebugMenuItemsTP : DebugMenuBase
{
    /// <summary>
    /// This ID and the next must match the document IDs of activities in the lessons, since
    /// RunAcrossLessons finds activities by ID alone. An ID that matches nothing leads to an empty
    /// list, not an error.
    /// </summary>
    private const string LanguageCheckId = "44192e28-03e5-4ec1-943e-29e164caa784";
    private const string PhonicsRevisionId = "674365bd-ee20-4bca-8935-834c0ceee141";
    private const int InitialActivityCount = 5;
    private const int MaxActivityCount = 15;

    private static readonly List<MenuState> SubPages =
        [MenuState.AutomationGoals, MenuState.Lessons, MenuState.General, MenuState.LessonDebugger, MenuState.LevelDebugger, MenuState.CDN];

    /// <summary>The value of a slider that has no effect.</summary>
    private static int _activityCount = InitialActivityCount;

    /// <summary>The navigation of the classroom, or null until the platform has loaded.</summary>
    private static TeacherPlatformNavigation? Navigation => Platform.Instance?.Navigation;

    public static void Draw()
    {
        // TeacherPlatform is the root page that links to the others. A state without a case draws
        // nothing of its own, and the caller still offers the way back.
        switch (_state)
        {
            case MenuState.TeacherPlatform:
                DrawMenuOptions(SubPages);
                DrawButton("Show All Courses", ShowAllCourses);
                break;
            case MenuState.Lessons:
                DrawSlider($"Activity Count {_activityCount}", 1, MaxActivityCount, ref _activityCount);
                break;
            case MenuState.AutomationGoals:
                DrawGoals();
                break;
            case MenuState.CDN:
                DrawTextEntry($"In China? {CDNResolver.IsInChina}");
                // Forces the opposite of the present answer, whether that answer was detected or
                // forced by an earlier press.
                DrawButton("Toggle Chinese Location", () => CDNResolver.ForceIsInChina(!CDNResolver.IsInChina));
                break;
            case MenuState.LevelDebugger:
                DrawLevelDebugger();
                break;
        }
    }

    private static void DrawGoals()
    {
        // One button for each value of the enum, so a new goal appears here without a change to
        // this page. The highlighted choice is not shown; a press simply replaces CurrentGoal.
        foreach (var goal in Enum.GetValues<AutoTP.TPGoal>())
            DrawButton(goal.ToString(), () => AutoTP.CurrentGoal = goal);
        DrawToggle("Skip Story Books", AutoTP.ShouldSkipStoryBooks, value => AutoTP.ShouldSkipStoryBooks = value);
        DrawToggle("Skip Songs", AutoTP.ShouldSkipSongs, value => AutoTP.ShouldSkipSongs = value);
    }

    private static void DrawLevelDebugger()
    {
        // A null Navigation also ends up here, because null differs from every section.
        // RunAcrossLessons depends on this check: it reads the current package and its lesson node
        // without testing for null.
        if (Navigation?.CurrentSection != Section.LevelLessonSelect)
        {
            DrawButton("Only usable from LevelLessonSelect section", DoNothing);
            return;
        }

        DrawButton("Run Language Checks", () => RunAcrossLessons(LanguageCheckId));
        DrawButton("Run Phonics Revisions", () => RunAcrossLessons(PhonicsRevisionId));
    }

    /// <summary>
    /// Does nothing while Navigation is null. Courses without levels are left out, as they would
    /// offer nothing to open in the level selection.
    /// </summary>
    private static void ShowAllCourses() => Navigation?.NavigateTo(new NavigationPackage
    {
        Section = Section.LevelSelect,
        Courses = [.. CollectionManager.CourseCollection.Where(course => course.Levels.Any())],
        LevelsSectionDisplayMode = LevelsSectionDisplayMode.CourseSelection,
        OverrideBreadCrumbsName = "Courses",
    });

    /// <summary>Plays one kind of activity from each lesson of the open level, each named after its lesson.</summary>
    private static void RunAcrossLessons(DocumentID activityId)
    {
        // Keeps the order of the lessons and takes at most one activity from each. If three
        // lessons are open and only the first and third contain the ID, two activities are played,
        // named after those two lessons.
        var activities = new List<ClassroomActivity>();
        foreach (var lesson in Navigation!.CurrentNavigationPackage!.LessonCollectionNode!.Lessons)
        {
            // A copy, because the lesson's plan shows the name of the original.
            if (lesson.DigitalActivities.Find(activity => activity.ID == activityId) is { } found)
                activities.Add(new ClassroomActivity(found, found.ActivityData, customDescription: null) { Name = lesson.FullDisplayName });
        }

        // Navigates only after the loop, because the lessons are read from the current package,
        // which this call asks to replace.
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Activities = activities });
    }
}
