using Client;
using Client.EntrySequence;
using Client.TeacherPlatform;

namespace WrenfoldTools.Bench;

/// <summary>A tour of the classroom edition: a teacher without an account, from the first start to a lesson plan.</summary>
internal sealed class ClassroomTour(TourDriver driver)
{
    /// <summary>The time in which a newly opened page comes to rest.</summary>
    private const double PageSettleSeconds = 0.5;

    private const double AfterClickSeconds = 0.2;

    private static TeacherPlatformNavigation Navigation => TeacherPlatform.Instance!.Navigation;

    public void Run()
    {
        driver.AnswerSetupUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        driver.Until(static () => Navigation.Banner is { CurrentDisplay: Banner.DisplayType.Banner, IsIdle: true });
        driver.Measure("Teacher's menu", ViewKind.Flat);

        Open("DunmarrowLessons");
        // A course, one of its terms, and a week.
        for (var choice = 0; choice < 3; choice++)
            Open("LevelIcon");
        Open("PreviewButton");
        driver.Measure("Lesson plan", ViewKind.Flat);
    }

    private void Open(string button)
    {
        driver.Click(button);
        driver.Wait(AfterClickSeconds);
        driver.Until(static () => !Navigation.IsNavigating);
        driver.Wait(PageSettleSeconds);
    }
}
