/*
 * Drives the classroom as a signed-in teacher would, by taps on named buttons, and checks both
 * what the pages show and what reaches the backend. Each test begins with SignIn, which starts the
 * program for one of several persons, and most go on with ChooseClass. Tests that expect a taught
 * lesson read it through PostedLesson, which waits for it and fails on a second one. A step that
 * depends on a reply waits with UntilAnswered, because the reply takes real time and not just
 * frames.
 */
using System;
using System.Linq;
using System.Numerics;
using Client;
using Client.Account;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.EntrySequence;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.CourseData;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class SignedInTeacherTests : SignedInClassroomTestBase
{
    [Fact]
    public void TaughtLessonIsPostedOnceWithRollAndTimesAndAdvancesTheSchedule()
    {
        SignIn();
        ChooseClass("Robins");
        Open("TabButtons/MyClasses");
        // Taken before the lesson starts, because finishing it moves the schedule on and
        // NextLesson then no longer gives the lesson that was taught.
        var lesson = Platform.LessonScheduler.NextLesson!.Lesson;
        Open("NextLessonBox/StartButton");
        Open("Button1");
        UntilActivityIsOn();
        // A tap moves a pupil one status further. Mia is tapped once and Ada twice, so the six
        // pupils of the class end, once sorted, as 0, 0, 0, 0, 1, 2.
        foreach (var pupil in new[] { "Mia", "Ada", "Ada" })
            TapText(pupil);
        Shot("roll-call");
        Open("LessonContainer/Surprise bag");
        const int TaughtSeconds = 302;
        // 3020 frames of 0.1 seconds make the 302 seconds that the second activity has to report.
        Frames(TaughtSeconds * 10, 0.1f);
        Open("RightArrow");
        Open("END");
        Tap("ReturnButton");
        // A second tap must not post the lesson again.
        Tap("ReturnButton");
        UntilAnswered(static () => Player == null);

        var posted = PostedLesson();
        Assert.Equal(lesson.Guid, (Guid)posted["LessonId"]!);
        Assert.True((bool)posted["Scheduled"]!);
        // The upper limit leaves three seconds for the frames spent on opening and leaving the
        // activity.
        Assert.InRange((int)posted["Activities"]![1]!["TimeSpent"]!, TaughtSeconds, TaughtSeconds + 3);
        // The time of the lesson has to be the sum of its activities, with nothing lost or counted
        // twice between them.
        Assert.Equal(posted["Activities"]!.Sum(static activity => (int)activity["TimeSpent"]!), (int)posted["TimeSpent"]!);
        Assert.Equal([0, 0, 0, 0, 1, 2], posted["Roll"]!.Select(static pupil => (int)pupil["Status"]!).Order());
        Assert.True(Shows("1 lesson completed"));
        Assert.Equal("Lesson 2", Navigation.InspectClass.Layout.NextUpLessonText.Text);
        OpenFirstLevel();
        Shot("lesson-done");
        // Exactly one lesson of the level may carry the mark, so marking the following lesson as
        // well would fail here.
        Assert.Single(All("LessonIcon/Done"));
    }

    [Fact]
    public void ActivityOutsideALessonIsNotPosted()
    {
        SignIn();
        ChooseClass("Robins");
        Play(Lessons[0].DigitalActivities[0]);
        Open("END");
        Open("ReturnButton");
        // Without this wait the list could be empty merely because a post is still on its way.
        OpenRequests.WaitForAll();
        Assert.Empty(PostedLessons);
    }

    [Fact]
    public void AbandonedLessonIsNotPostedWithTheNextActivity()
    {
        SignIn();
        ChooseClass("Ducklings");
        OpenFirstLevel();
        Open("StartButton");
        Open("Button1");
        UntilActivityIsOn();
        // Leaves the lesson while its activity is on, without passing END. What was recorded of it
        // must not go out when the single activity below is finished.
        Platform.OpenDefaultSection(true);
        Settle();
        Play(Lessons[0].DigitalActivities[0]);
        Open("END");
        Open("ReturnButton");

        // Only the lesson that the teacher then sends by hand must arrive.
        OpenFirstLevel();
        // The index counts from zero, so this opens the third lesson, the one compared as
        // Lessons[2] below. PostedLesson also fails if the abandoned lesson has arrived beside it.
        Open("PreviewButton", 2);
        Open("StartExpand");
        Open("SyncButton");
        Assert.Equal(Lessons[2].Guid, (Guid)PostedLesson()["LessonId"]!);
    }

    [Fact]
    public void FinishedLessonIsKeptIfTheWindowIsClosedOnItsEndScreen()
    {
        SignIn();
        ChooseClass("Robins");
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = Lessons[0] });
        UntilAnswered(static () => Player != null);
        UntilActivityIsOn();
        // Jumps straight to the last activity, after which END can be reached.
        Open($"LessonContainer/{Lessons[0].DigitalActivities[^1].Name}");
        UntilActivityIsOn();
        Open("END");

        // Nobody taps ReturnButton, and nothing waits after this call, so the lesson must have
        // been posted by the time Dispose returns. The roll has an entry for each of the six
        // pupils although no roll was called.
        Host.Dispose();
        Assert.Equal(6, Assert.Single(PostedLessons)["Roll"]!.Count());
    }

    [Fact]
    public void LessonContinuesAfterAnActivityThatFailsToStart()
    {
        SignIn();
        ChooseClass("Robins");
        var lesson = Lessons[0];
        var missing = lesson.DigitalActivities.Find(static activity => activity.IsDigitalActivity)!;
        // Without its configuration this type of activity cannot start. It has to be removed
        // before the navigation, so that the lesson is opened in that state.
        ActivityConfigurations.GetInstance().Collection.Remove(missing.EngineActivityType);
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = lesson });
        Frames(3);
        Shot("lesson-loading");
        UntilActivityIsOn();

        Open($"LessonContainer/{missing.Name}");
        UntilActivityIsOn();
        // The failed start reports this error and leaves no current activity, yet the player must
        // still take the tap on the next button.
        ClaimErrors("^InvalidOperationException: ActivityConfiguration for .* does not exist");
        Assert.Null(ActivityManager.Instance!.Current);
        // Needs the missing activity not to be the last of the lesson, or the index would run past
        // the end of the list.
        var next = lesson.DigitalActivities[lesson.DigitalActivities.IndexOf(missing) + 1];
        Open($"LessonContainer/{next.Name}");
        UntilActivityIsOn();
        Assert.Equal(next.Name, Player!.CurrentlySelectedBtn!.SceneObjectName);

        Open("RightArrow");
        Open("END");
        Tap("ReturnButton");
        UntilAnswered(static () => Player == null);
        // The activity that failed to start still counts as an entry of the posted lesson.
        Assert.Equal(lesson.DigitalActivities.Count, ((JArray)PostedLesson()["Activities"]!).Count);
    }

    [Fact]
    public void ClassSelectionCanBeSkippedAndChangedLater()
    {
        SignIn();
        // The classes fill two pages. Herons is on the second and Robins on the first, so the page
        // has really turned.
        Open("RightArrow");
        Assert.True(Shows("2 / 2"));
        Assert.True(Shows("Herons"));
        Assert.False(Shows("Robins"));
        // The tab is outside the list of classes, and a tap outside the list closes it.
        Tap("TabButtons/Support");
        Settle();
        // With no class chosen, the tab for the classes is missing altogether.
        Assert.Null(TeacherPlatform.CurrentClass);
        Assert.Empty(All("TabButtons/MyClasses"));

        // The first round chooses a class after the choice was skipped, the second replaces a
        // class that is already chosen.
        foreach (var (name, pupils) in new[] { ("Robins", "6 students"), ("Puffins", "0 students") })
        {
            Open("ProfileButton");
            Open("ChangeClassButton");
            ChooseClass(name);
            // The class page may still be showing from the round before, in which case its tab
            // need not be opened again.
            if (!Navigation.InspectClass.IsShowing)
                Open("TabButtons/MyClasses");
            Assert.True(Shows(pupils));
        }
    }

    [Fact]
    public void ChosenCourseIsScheduled()
    {
        SignIn();
        ChooseClass("Puffins");
        Open("TabButtons/MyClasses");
        Open("CourseSelectionDropdown");
        Shot("course-chooser");
        TapText("Letters and sounds");
        // The class starts without a course, so a course ID shows that the choice has been
        // answered. The scheduler is only read after that.
        UntilAnswered(static () => TeacherPlatform.CurrentClass!.CourseId != null);
        Assert.Equal(StaticCourseData.PhonicsCourse, Platform.LessonScheduler.ScheduledCourse!.ID);
    }

    [Fact]
    public void ClassReportOpensInTheBrowser()
    {
        SignIn();
        ChooseClass("Puffins");
        Open("TabButtons/MyClasses");
        Open("ReportsTab");
        Open("ReportsView/Bottom/Button");
        // Only the end of the address is compared, so the test does not depend on the host in the
        // settings.
        Assert.EndsWith($"/reports/class/{TeacherPlatform.CurrentClass!.Id}", Backend.OpenedPage);
    }

    [Fact]
    public void ClassroomLinksOpenTheSchoolsWebPages()
    {
        SignIn();
        ChooseClass("Robins");
        Open("TabButtons/MyClasses");
        Shot("plan-lesson");
        Open("PlanLessonButton");
        // Planning a lesson stays inside the program. The buttons that follow open pages in the
        // browser, and OpenedPage is checked after each of them.
        Assert.Equal(Section.MyLessonsSection, Navigation.CurrentSection);
        Open("ButtonOne");
        Open("NewLesson/Button");
        Assert.EndsWith("/customcoursesinquiry/", Backend.OpenedPage);
        Open("TabButtons/Support");
        Assert.EndsWith("/resources/resources-for-teachers/", Backend.OpenedPage);
        Open("ProfileButton");
        Open("ProfileSlidingPanelMain/SupportButton");
        Assert.EndsWith("/help", Backend.OpenedPage);
        Open("TabButtons/Library");
        TapText("Flashcards");
        Settle();
        Shot("flashcards");
        Open("LibraryActivity/ButtonHolder/StartButton", 2);
        Assert.EndsWith("/assets/flashcards/en-UK/Toys.pdf", Backend.OpenedPage);
        // The same card must now lead to the American sheet, so the folder changes from en-UK to
        // en-US while the file name stays.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: true, setByUser: true, setDevicePrefs: false);
        Settle();
        Open("LibraryActivity/ButtonHolder/StartButton", 2);
        Assert.EndsWith("/assets/flashcards/en-US/Toys.pdf", Backend.OpenedPage);
    }

    [Fact]
    public void CardForANewLessonStandsBeforeTheSchoolsOwnLessons()
    {
        SignIn();
        ChooseClass("Robins");
        Open("TabButtons/MyLessons");
        var cards = Navigation.MyLessonsSection!.Layout.DunmarrowLessonsIconParent.Transform.Children;
        // With a single card the check of the first place would prove nothing about the order.
        Assert.True(cards.Length > 1);
        Assert.StartsWith("NewLesson", cards[0].SceneObject.Name);
    }

    [Fact]
    public void SchoolWithTermsSeesItsWeeksButNoOwnLessons()
    {
        // This person needs no ChooseClass: the tab for the classes can be opened right after
        // signing in.
        SignIn("partner");
        Open("TabButtons/MyClasses");
        Shot("terms");
        // The term begins 40 days ago. If that was a Saturday, its first week has no lesson.
        Assert.True(Shows("Term 1, week 1") || Shows("Term 1, week 2"));
        Assert.Empty(All("PlanLessonButton"));
    }

    [Fact]
    public void ClassPageHidesTheSchoolsOwnLessonsIfTheyAreSwitchedOff()
    {
        SignIn();
        ChooseClass("Robins");
        // Set before the class page is opened, so that the page is built with the flag. A flag
        // without a value counts as set.
        Pellora.BaseService!.ProductFlags.SetFlag("DisableMyLessons", null);
        Open("TabButtons/MyClasses");
        Assert.Empty(All("PlanLessonButton"));
    }

    [Fact]
    public void TagsInTextsOfTheSchoolAreShownAsTheyAre()
    {
        SignIn();
        ChooseClass("Robins");
        // The tags are left open on purpose of the check: a text that interpreted them would drop
        // the three characters and no longer contain the expected string.
        var lesson = new ClassroomLesson(
            new CurriculumLesson { ID = $"{Guid.NewGuid()}", Name = "<b>Day", LanguageFocus = "<b>Focus", Materials = "<b>Glue" }, null, null);
        Navigation.NavigateTo(new NavigationPackage { Section = Section.LessonPreview, Lesson = lesson });
        Settle();
        LessonStarter.Start(Platform, lesson);
        Settle();
        // Joins the characters that are really laid out, because the assigned text would contain
        // the tag even if it were not shown.
        var seen = All<RichText>().ConvertAll(static text => string.Concat(text.Characters.Select(static character => character.Character)));
        // The lesson's page shows all three texts, and the question in front of it repeats the name and the materials.
        Assert.Equal([2, 1, 2], new[] { "<b>Day", "<b>Focus", "<b>Glue" }.Select(name => seen.Count(text => text.Contains(name))));
    }

    [Fact]
    public void AddressInTheNameOfAClassIsNoLink()
    {
        SignIn();
        ChooseClass("Robins");
        // Changed before the page opens, so that the trail above the page is written with the
        // address in it.
        TeacherPlatform.CurrentClass!.Name = "www.robins.example";
        Open("TabButtons/MyClasses");
        var trail = Platform.Layout.BreadCrumbLinks;
        // Kept for comparison, since a page may have been opened before the tap.
        var openedBefore = Backend.OpenedPage;
        var letter = trail.Characters[4];
        // Aims at half the height of one letter and converts from the space of the text to the
        // world and then to the screen. The tap has to hit the text itself, where a link would
        // react.
        Tap(PlaceOf(trail.Transform.PointToWorld(new Vector3(letter.BottomRight.X, (letter.Ascender + letter.Descender) / 2, 0)), Platform.Layout.Camera));
        Settle();
        Assert.Equal(Section.InspectClass, Navigation.CurrentSection);
        Assert.Equal(openedBefore, Backend.OpenedPage);
    }

    [Fact]
    public void ClassroomWithoutSideBarUsesTheWholeWidth()
    {
        SignIn("teacher");
        ChooseClass("Little Owls");
        Shot("no-side-bar");
        // Half a unit of tolerance absorbs rounding in the layout.
        Assert.Equal(GameCanvas.ReferenceResolution.X, Platform.Layout.MainPanel.Get<UiRect>()!.Size.X, 0.5f);
    }

    [Fact]
    public void TeacherIsLoggedOutOnceConfirmed()
    {
        SignIn("teacher");
        ChooseClass("Little Owls");
        Open("ProfileButton");
        Open("LogoutButton");
        Open("Cancel");
        // Held so that the platform after the logout can be told from this one. Cancelling must
        // leave it alive and show no further sign-in page.
        var before = Platform;
        Assert.False(before.IsDeleted);
        Assert.Equal(1, Backend.SignInPages);
        Open("ProfileButton");
        Open("LogoutButton");
        Tap("Confirm");
        // The state alone would not do, as it is already Running before the logout. The old
        // platform must be gone as well.
        GoOnUntil(() => before.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
        Assert.NotSame(before, Platform);
        Assert.True(Backend.SignInPages > 1);
    }
}
