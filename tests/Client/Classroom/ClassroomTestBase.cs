using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Sections.PlayLessons;
using Client.TeacherPlatform.Utility;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Classroom;

/// <summary>Base of end-to-end tests of the classroom edition.</summary>
public abstract class ClassroomTestBase : EndToEndTestBase
{
    /// <summary>The length of frames that wait for the backend. The program's clock almost stops, so that none of its timeouts expire.</summary>
    protected const float WaitingFrameSeconds = 0.0001f;

    protected static TeacherPlatform Platform => TeacherPlatform.Instance!;

    protected static TeacherPlatformNavigation Navigation => Platform.Navigation;

    protected static ActivityPlayer? Player => PlayLessonsSection.ActivityPlayerInstance;

    /// <summary>The breadcrumbs on the screen, such as "Courses > Lesson 1".</summary>
    protected static string Trail => string.Join(" > ", Navigation.BreadCrumbs.History.Reverse().Select(static step => step.BreadCrumbName));

    protected static List<ClassroomLesson> Lessons => [.. UserCourseData.GetAllUserCourses().SelectMany(static course => course.GetAllLessons())];

    /// <summary>Starts the program without an account, and waits for the welcome to end.</summary>
    protected void EnterAsGuest()
    {
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        UntilWelcomed();
    }

    /// <summary>Waits until the welcome animation has ended and the banner has shrunk to a bar.</summary>
    protected void UntilWelcomed() => Until(static () => Navigation.Banner is { CurrentDisplay: Banner.DisplayType.Banner, IsIdle: true });

    /// <summary>Taps an object, and waits for the navigation that follows.</summary>
    /// <param name="index">The index of the object among those with this path.</param>
    protected void Open(string path, int index = 0)
    {
        Find(path);
        Tap(All(path)[index]);
        Settle();
    }

    /// <summary>Waits for the navigation and its animations to end.</summary>
    protected void Settle()
    {
        Until(static () => !Navigation.IsNavigating);
        Wait(0.5f);
    }

    /// <summary>Opens the courses from any page, and then the lessons of the first level.</summary>
    protected void OpenFirstLevel()
    {
        const int MostNestedLevels = 4;
        Open("DunmarrowLessons");
        for (var level = 0; level < MostNestedLevels && Navigation.CurrentSection == Section.LevelSelect; level++)
            Open("LevelIcon");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
    }

    /// <summary>Plays activities as a lesson, and waits until the first one runs.</summary>
    protected void Play(params ClassroomActivity[] activities)
    {
        LessonStarter.Start(Platform, [.. activities]);
        UntilActivityIsOn();
    }

    protected void UntilActivityIsOn()
    {
        RealTimeWait.Until(
            static () => Player?.CurrentlySelectedBtn != null && !Navigation.PlayLessons.DisplayBuffer.IsAnimatingDisplays,
            () =>
            {
                OpenRequests.WaitForAll(() => Frames(1, WaitingFrameSeconds));
                Wait(0.1f);
            });
        Wait(0.5f);
    }
}
