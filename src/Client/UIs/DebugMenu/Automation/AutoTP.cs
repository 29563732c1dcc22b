using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using Tech.Flow;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.UIs.DebugMenu;

/// <summary>The automatic teacher: navigates to the section of its goal and moves lessons forward.</summary>
/// <remarks>Class cards, confirmations and the lesson steps that show no game are left to the hooks of those widgets.</remarks>
public static class AutoTP
{
    private const float InitialActionSeconds = 1.5f;

    private static readonly Dictionary<TPGoal, Action<Platform>> Destination = new()
    {
        [TPGoal.Idle] = platform => platform.Navigation.NavigateTo(platform.DefaultNavigationPackage),
        [TPGoal.PlayRandomCustomLessons] = platform => platform.Layout.MyLessonsTabControl.Press(),
        [TPGoal.TeachSchedule] = platform => platform.Layout.MyClassesTabControl.Press(),
        [TPGoal.RunThroughCurriculum] = platform => platform.Layout.DunmarrowLessonsTabControl.Press(),
    };

    /// <summary>The sections in which a goal counts as reached. For <see cref="TPGoal.Idle"/> it is the platform's default section.</summary>
    private static readonly Dictionary<TPGoal, List<Section>> DoNotNavigateDictionary = new()
    {
        [TPGoal.PlayRandomCustomLessons] = [Section.PlayLessons, Section.MyLessonsSection],
        [TPGoal.TeachSchedule] = [Section.InspectClass, Section.PlayLessons],
        [TPGoal.RunThroughCurriculum] = [Section.LevelSelect, Section.LevelLessonSelect, Section.PlayLessons],
    };

    /// <summary>The wait after opening a section, loading an activity or starting a lesson.</summary>
    private static float _actionSeconds = InitialActionSeconds;

    private static Coroutine? _automationRoutine;
    private static Coroutine? _skipActivityRoutine;

    /// <summary>The goals of the automatic teacher.</summary>
    public enum TPGoal
    {
        Idle,
        PlayRandomCustomLessons,
        TeachSchedule,
        RunThroughCurriculum,
    }

    public static TPGoal CurrentGoal { get; set; }

    /// <summary>A switch on the goals page, which has no effect.</summary>
    public static bool ShouldSkipStoryBooks { get; set; }

    /// <summary>A switch on the goals page, which has no effect.</summary>
    public static bool ShouldSkipSongs { get; set; }

    /// <summary>Starts the next step unless one is still running.</summary>
    public static void DoAutomation()
    {
        if (Transient.IsNullOrDeleted(_automationRoutine) && Platform.Instance is { } platform)
            _automationRoutine = platform.NewCoroutine(() => AutomationRoutine(platform));
    }

    /// <summary>Completes the running activity as soon as its main loop runs. Not used at present.</summary>
    public static Coroutine SkipActivity()
    {
        if (_skipActivityRoutine is not { IsDeleted: false })
            _skipActivityRoutine = new Coroutine(SkipActivityRoutine);
        return _skipActivityRoutine;
    }

    /// <summary>Not used at present.</summary>
    public static void ResetActionTimer() => _actionSeconds = InitialActionSeconds;

    private static IEnumerator AutomationRoutine(Platform platform)
    {
        var goal = CurrentGoal;
        var navigation = platform.Navigation;
        if (goal == TPGoal.TeachSchedule && Platform.CurrentClass == null)
            yield break;
        while (!navigation.IsBannerIdle())
            yield return null;

        if (!HasReached(platform, goal))
        {
            Destination[goal](platform);
            yield return _actionSeconds;
        }

        if (navigation.CurrentSection == Section.PlayLessons)
            yield return LeaveActivity(navigation);
        else if (navigation.CurrentSection == Section.InspectClass && goal == TPGoal.TeachSchedule)
            yield return StartNextLesson(navigation);
    }

    private static bool HasReached(Platform platform, TPGoal goal)
    {
        var section = platform.Navigation.CurrentSection;
        return goal == TPGoal.Idle ? section == platform.DefaultNavigationPackage.Section : DoNotNavigateDictionary[goal].Contains(section);
    }

    private static IEnumerator LeaveActivity(TeacherPlatformNavigation navigation)
    {
        if (ActivityManager.Instance?.Current is not { } sequence)
            yield break;
        if (sequence.IsLoading)
        {
            yield return sequence.Loading;
            yield return _actionSeconds;
        }

        // An activity that is already ending has been left; another step would skip its successor.
        if (sequence is { IsQuiting: false, IsExiting: false })
            navigation.PlayLessons.ActivityPlayer?.SwitchButton(toNext: true);
    }

    /// <summary>Presses the start button, or confirms the list of materials that the last press has opened.</summary>
    private static IEnumerator StartNextLesson(TeacherPlatformNavigation navigation)
    {
        if (BasePopup.CurrentlyDisplayed is GenericClassroomPopup materials)
            materials.Layout.Button1.Press();
        else
            navigation.InspectClass.Layout.StartNextUpButton.Press();
        yield return _actionSeconds;
    }

    private static IEnumerator SkipActivityRoutine()
    {
        var sequence = ActivityManager.Instance!.Current!;
        yield return sequence.Loading;
        while (!sequence.IsMainLoopRunning && !sequence.IsDeleted)
            yield return null;
        if (!sequence.IsDeleted)
            DebugMenuController.CompleteActivity();
    }
}
