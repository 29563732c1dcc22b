/*
 * Signs a teacher in to a test backend, makes chosen requests fail or answer late, and checks what
 * the classroom shows and what it posts. A fault names a method and path with a kind such as "500"
 * or "slow", and must be added before the step that sends the request; Mend ends the faults. Tests
 * that need a class choose it after the sign-in, and wait for late answers with UntilAnswered.
 * Errors that the faults cause are claimed by a pattern.
 */
using System.Linq;
using Backend;
using Client.Account;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility.ClassSelection;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Xunit;

namespace Tests.Classroom;

/// <summary>Tests of what a teacher sees when the backend is slow or fails after the sign-in.</summary>
public sealed class ConnectionProblemTests : SignedInClassroomTestBase
{
    /// <summary>
    /// The path of the class named Robins, from which the faults are built. It must end in the id
    /// of the class, because TeachSomeLessons cuts that off the end.
    /// </summary>
    private const string Robins = "classroom/api/classes/b0000000-0000-4000-8000-000000000001";
    /// <summary>
    /// Also the index of the lesson that comes next: with the lessons 0 to 4 taught, it is
    /// Lessons[5].
    /// </summary>
    private const int TaughtLessons = 5;

    /// <summary>The level and name of the next lesson on the class page.</summary>
    private static string NextLesson =>
        $"{Navigation.InspectClass.Layout.NextUpUnitText.Text}: {Navigation.InspectClass.Layout.NextUpLessonText.Text}";

    [Fact]
    public void LessonThatTheBackendRefusesShowsAnError()
    {
        SignIn();
        ChooseClass("Robins");
        Backend.Faults.Add($"POST {Robins}/History", "400");
        Open("TabButtons/MyClasses");
        Open("NextLessonBox/StartButton");
        Open("Button1");
        UntilActivityIsOn();
        Open("RightArrow");
        Open("END");
        Tap("ReturnButton");
        UntilAnswered(static () => Shows(Strings.Connection.Error.LessonNotSaved));
        ClaimErrors("^Http Error");
        ShotAfter("lesson-not-saved", seconds: 1);
        Assert.True(Shows(Strings.Connection.Error.LessonNotSaved));
    }

    [Fact]
    public void LessonWaitsForThePupilsOfItsClass()
    {
        SignIn();
        // Only the first request for the pupils is slow. Nothing in this test waits for the class
        // before the lesson is requested, so the lesson itself has to.
        Backend.Faults.Add($"GET {Robins}/Enrollment", "slow", amount: 1000, times: 1);
        TapText("Robins");
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = Lessons[0] });
        UntilAnswered(static () => Player != null);
        UntilActivityIsOn();
        // The roll call is shown only if the pupils have loaded before the lesson begins.
        Assert.True(Shows("Mia"));
    }

    [Fact]
    public void LessonOfAClassWithoutItsHistoryHasAllPupilsAndDoesNotWait()
    {
        SignIn();
        // The history fails while the class is chosen, but the pupils arrive, and those are the
        // ones that the lesson must use later.
        Backend.Faults.Add($"GET {Robins}/History", "500");
        ChooseClass("Robins");
        Backend.Faults.Mend();
        // The class is loaded again when the lesson starts.
        Backend.Faults.Add($"GET {Robins}/Enrollment", "slow", amount: 5000, times: 1);
        Backend.Faults.Add($"GET {Robins}/History", "slow", amount: 5000, times: 1);
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = Lessons[0] });
        Wait(1);
        Assert.NotNull(Player);
        UntilActivityIsOn();
        Assert.True(Shows("Mia"));
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void PlanGoesOnAfterTheTaughtLessonsAsSoonAsTheyHaveLoaded()
    {
        SignIn();
        TeachSomeLessons();
        // The first request fails and the later ones are slow, so the next lesson can be right
        // only after the program has asked for the history again.
        Backend.Faults.Add($"GET {Robins}/History", "500", times: 1);
        Backend.Faults.Add($"GET {Robins}/History", "slow", amount: 3000);
        ChooseClass("Robins");
        ClaimErrors("^Http Error");
        Open("NotificationSlidingPanel/CloseButton");
        Open("TabButtons/MyClasses");
        UntilAnswered(static () => NextLesson == TitleOf(Lessons[TaughtLessons]));
    }

    [Theory]
    // As long as the taught lessons are unknown, the first lesson seems to be the next one.
    [InlineData("500", 0, false)]
    // They arrive during the lesson.
    [InlineData("slow", TaughtLessons, true)]
    public void LessonIsSavedAsScheduledOnlyIfTheTaughtOnesAreKnown(string fault, int lesson, bool isScheduled)
    {
        SignIn();
        TeachSomeLessons();
        Backend.Faults.Add($"GET {Robins}/History", "500", times: 1);
        // With "500" the repeated request fails too, so the history stays unknown and lesson 0 is
        // posted as not scheduled. With "slow" it arrives during the lesson, and lesson 5, which
        // follows the taught lessons 0 to 4, is posted as scheduled.
        Backend.Faults.Add($"GET {Robins}/History", fault, amount: 3000);
        ChooseClass("Robins");
        Navigation.NavigateTo(new NavigationPackage { Section = Section.PlayLessons, Lesson = Lessons[lesson] });
        UntilActivityIsOn();
        Navigation.PlayLessons.AddHistory();
        Assert.Equal(isScheduled, (bool)PostedLesson()["Scheduled"]!);
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void NoLessonOfTheLastClassCanBeStartedWhileTheNextOneLoads()
    {
        SignIn();
        ChooseClass("Puffins");
        Open("TabButtons/MyClasses");
        Backend.Faults.Add($"GET {Robins}/Enrollment", "slow", amount: 3000, times: 1);
        Open("ProfileButton");
        Open("ChangeClassButton");
        TapText("Robins");
        Wait(1);
        Assert.Equal("Puffins", Platform.Layout.ClassName.Text);
        // Puffins is still the class on the page, so a working button would start a lesson for the
        // class that is being left. The tap must have no effect, not even after Robins has loaded.
        Tap("NextLessonBox/StartButton");
        UntilAnswered(() => Platform.Layout.ClassName.Text == "Robins");
        Assert.Empty(All("Button1"));
        Open("NextLessonBox/StartButton");
        Find("Button1");
    }

    [Fact]
    public void ClassPageStaysBlockedUntilItsClassHasLoaded()
    {
        SignIn();
        ChooseClass("Puffins");
        // This transient plays the part of a class that loads: the page is blocked until the test
        // deletes it, which makes the moment of release exact.
        var loading = new Transient("A slow class");
        Navigation.InspectClass.WaitForClass(loading);
        Open("TabButtons/Library");
        Shot("class-loading-elsewhere");
        Assert.True(Platform.Layout.LoadingIcon.Active);
        Open("TabButtons/MyClasses");
        Shot("class-loading");
        Assert.True(Platform.Layout.LoadingIcon.Active);
        Open("NextLessonBox/StartButton");
        Assert.Empty(All("Button1"));
        loading.Delete();
        Assert.False(Platform.Layout.LoadingIcon.Active);
        Open("NextLessonBox/StartButton");
        Find("Button1");
    }

    [Fact]
    public void LessonsOfTheSchoolAppearOnceTheyHaveLoaded()
    {
        const string NoResult = "^The backend answered a request for CustomLesson without a result";
        Backend.Faults.Add(new Fault("GET classroom/api/customlesson", "body", Body: """{"message":"maintenance"}"""));
        SignIn(expectedErrors: NoResult);
        ChooseClass("Robins");
        Assert.True(Shows(Strings.Connection.Error.MyLessonsNotLoaded));
        Shot("my-lessons-not-loaded");
        Assert.Empty(All("TabButtons/MyLessons"));

        Backend.Faults.Mend();
        // The program asks again on its own, and the section comes into being after a good answer.
        UntilInRealTime(static () => Navigation.MyLessonsSection != null);
        AllowErrors(NoResult);
        Open("NotificationSlidingPanel/CloseButton");
        Open("TabButtons/MyLessons");
        Assert.Equal(Section.MyLessonsSection, Navigation.CurrentSection);
        Open("ButtonOne");
        Shot("my-lessons-late");
    }

    [Fact]
    public void PupilAndTaughtLessonThatCannotBeLoadedShowAnError()
    {
        SignIn();
        ChooseClass("Robins");
        var robins = Pellora.ClassroomService!.SelectedClass!;
        var saving = Platform.SaveLesson(robins, new HistoricalLessonComplex { LessonId = Lessons[0].Guid, StartedAt = Clock.UtcNow });
        UntilAnswered(() => saving.IsDeleted);
        Open("TabButtons/MyClasses");
        // Every pupil gets a fault, so it doesn't matter whose button is tapped.
        foreach (var pupil in robins.Enrollment)
            Backend.Faults.Add($"GET classroom/api/students/{pupil.Id}", "500");
        Backend.Faults.Add($"GET {Robins}/History/{robins.RecentHistory.First().Id}", "500");
        Open("StudentsTab");
        AssertFails("ConnectButton");
        Open("HistoryTab");
        AssertFails("HistoryRow");

        // Closing the message and checking that it is gone keeps the second call from passing on
        // the message of the first.
        void AssertFails(string button)
        {
            Tap(button);
            UntilAnswered(static () => Shows(Strings.Connection.Error.NotLoaded));
            ClaimErrors("^Http Error");
            Shot("not-loaded");
            Open("NotificationSlidingPanel/CloseButton");
            Assert.False(Shows(Strings.Connection.Error.NotLoaded));
        }
    }

    [Fact]
    public void MessagesToTheTeacherWaitForTheChoiceOfAClassAndForEachOther()
    {
        string[] messages = ["The first problem", "The second problem"];
        SignIn();
        foreach (var message in messages)
            Platform.DisplayConnectionProblem(message);
        // The choice of a class still holds the top panel, so neither message may take it.
        Settle();
        Shot("messages-wait");
        Assert.IsType<ClassSelectSlidingPanel>(SlidingPanelManager.Instance!.GetAssignee(PanelSide.Top));
        ChooseClass("Robins");
        foreach (var message in messages)
        {
            // Exactly one message shows at a time, in the order of the calls; closing it brings
            // the next.
            Assert.Equal([message], messages.Where(Shows));
            Open("NotificationSlidingPanel/CloseButton");
        }

        Assert.DoesNotContain(messages, Shows);
    }

    [Fact]
    public void ClassThatCouldNotBeLoadedShowsAnError()
    {
        SignIn();
        Backend.Faults.Add($"GET {Robins}/Enrollment", "500");
        TapText("Robins");
        UntilAnswered(static () => Shows(Strings.Connection.Error.ClassNotLoaded));
        ClaimErrors("^Http Error");
        Shot("class-not-loaded");
    }

    private static string TitleOf(ClassroomLesson lesson) => $"{lesson.ParentCurriculumName}: {lesson.DisplayName}";

    /// <summary>
    /// Writes lessons straight into the backend's data instead of teaching them. Call it before
    /// ChooseClass, so that the history holds them when the class loads.
    /// </summary>
    private void TeachSomeLessons()
    {
        foreach (var (day, lesson) in Lessons.Take(TaughtLessons).Index())
        {
            // The dates run from five days ago to yesterday: day 0 gives 0 - 5 = -5, and day 4
            // gives -1.
            var taught = new HistoricalLessonComplex { LessonId = lesson.Guid, StartedAt = Clock.UtcNow.AddDays(day - TaughtLessons), Scheduled = true };
            // The last 36 characters of the path are the class id, the length of a GUID with
            // hyphens.
            Backend.Accounts["head"].List("classroom", "History").Add(JObject.FromObject(new { ClassId = Robins[^36..], Lesson = taught }));
        }
    }
}
