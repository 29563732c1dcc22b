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

/// <summary>Base of tests in which a teacher uses the classroom, by taps.</summary>
public abstract class ClassroomTest : EndToEndTestBase
{
    protected static TeacherPlatform Platform => TeacherPlatform.Instance!;

    protected static TeacherPlatformNavigation Navigation => Platform.Navigation;

    protected static ActivityPlayer? Player => PlayLessonsSection.ActivityPlayerInstance;

    protected static string Trail => string.Join(" > ", Navigation.BreadCrumbs.History.Reverse().Select(static step => step.BreadCrumbName));

    protected static List<ClassroomLesson> Lessons => [.. UserCourseData.GetAllUserCourses().SelectMany(static course => course.GetAllLessons())];

    /// <summary>Starts the program without an account, and waits for the welcome to end.</summary>
    protected void EnterAsGuest()
    {
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        UntilWelcomed();
    }

    protected void UntilWelcomed() => Until(static () => Navigation.Banner is { CurrentDisplay: Banner.DisplayType.Banner, IsIdle: true });

    /// <summary>Taps the object at a place among those of its name, and waits for what follows.</summary>
    protected void Open(string path, int place = 0)
    {
        Find(path);
        Tap(All(path)[place]);
        Settle();
    }

    protected void Settle()
    {
        Until(static () => !Navigation.IsNavigating);
        Wait(0.5f);
    }

    /// <summary>Goes from the courses to the lessons of the first level.</summary>
    protected void OpenFirstLevel()
    {
        Open("DunmarrowLessons");
        while (Navigation.CurrentSection == Section.LevelSelect)
            Open("LevelIcon");
    }

    /// <summary>Plays activities as a lesson does, and waits for the first.</summary>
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
                // A book from the web takes real time to arrive, and the program's clock must not run ahead of it.
                OpenRequests.WaitForAll(() => Frames(1, 0.0001f));
                Wait(0.1f);
            });
        Wait(0.5f);
    }
}
