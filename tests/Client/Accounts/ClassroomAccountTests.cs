/*
 * Runs the classroom service against the test backend, mostly as a teacher who signs in, opens a
 * class with SwitchClass and then reads or changes the selected class. The tests check what is
 * loaded, what is cached between switches, and which requests reach the account's data. Work runs
 * in coroutines: Wait and Run finish one, while Until lets the client go on until a background
 * result has arrived. The first sample class has two pupils and a long history; the second has
 * many pupils and no history, so a lesson added there is the single one.
 */
using System;
using System.Linq;
using Backend;
using Client.Account;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Classroom;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of a signed-in teacher's stored classes, and of the requests that save them.</summary>
public sealed class ClassroomAccountTests : AccountTestBase
{
    /// <summary>The number of lessons that the sample account's first class has been taught. Loading them takes several requests.</summary>
    private const int TaughtLessons = 230;

    private const int StudentsInLargeClass = 130;

    /// <summary>
    /// xUnit creates a new instance for each test case, so the product is chosen before the test
    /// signs in.
    /// </summary>
    public ClassroomAccountTests() => Choose(Product.WrenfoldTeacherPlatform);

    private static ClassroomService Classroom => Pellora.ClassroomService!;

    [Fact]
    public void ClassroomServiceLoadsTheTeacherAndTheSchool()
    {
        Connect("teacher");
        Assert.Equal("Tessa Teacher", Classroom.Account!.Name);
        Assert.Equal("Hill School", Classroom.School.School!.Name);
        Assert.Equal(2, Classroom.School.School.Terms!.Count);
        Assert.Equal(2, Classroom.School.CustomLessons.Count);
        Assert.Null(Classroom.SelectedClass);
    }

    [Fact]
    public void ClassroomServiceLoadsClassesAndCachesTheirHistory()
    {
        Connect("teacher");
        var small = Classroom.School.School!.Classes![0];
        var big = Classroom.School.School.Classes[1];

        Wait(Classroom.SwitchClass(big));
        Assert.Equal(StudentsInLargeClass, Classroom.SelectedClass!.Enrollment.Count());
        Assert.Empty(Classroom.SelectedClass.RecentHistory);
        Wait(Classroom.SwitchClass(small));
        var history = Classroom.SelectedClass!;
        // SwitchClass can finish before the whole history is there, so the count is awaited rather
        // than asserted at once.
        Until(() => history.RecentHistory.Count() == TaughtLessons);

        var requests = Backend.Requests.Count;
        // A coroutine that is already deleted when SwitchClass returns had nothing to wait for,
        // which shows that the class came from the cache.
        Assert.True(Classroom.SwitchClass(big).IsDeleted);
        Assert.True(Classroom.SwitchClass(null).IsDeleted);
        Assert.Null(Classroom.SelectedClass);
        Assert.True(Classroom.SwitchClass(small).IsDeleted);
        Assert.Same(history, Classroom.SelectedClass);
        // A request in the background might reach the backend a little later, so open ones are
        // given time to end before the numbers are compared.
        OpenRequests.WaitForAll(() => Frames());
        Assert.Equal(requests, Backend.Requests.Count);
    }

    [Fact]
    public void ClassroomServiceSortsPupilsLikeThePageOfTheClass()
    {
        // The order ignores case and accents. Comparing character codes would instead give Adam,
        // Tom, Zoé, anna, Émile, Özlem.
        string[] pupils = ["Adam", "anna", "Émile", "Özlem", "Tom", "Zoé"];
        // The pupils are stored in reverse, so the expected order can't simply be the one in which
        // they were sent.
        ClassList.Apply(string.Join('\n', pupils.Reverse()), Backend.Accounts["teacher"]);
        Connect("teacher");
        Wait(Classroom.SwitchClass(Classroom.School.School!.Classes![0]));
        Assert.Equal(pupils, Classroom.SelectedClass!.Enrollment.Select(static pupil => pupil.Name));
    }

    [Theory]
    [InlineData("History")]
    [InlineData("Enrollment")]
    public void ClassroomServiceReloadsAClassThatFailedToLoad(string part)
    {
        Connect("teacher");
        var chosen = Classroom.School.School!.Classes![0];
        Backend.Faults.Add($"GET classroom/api/classes/{chosen.Id}/{part}", "500");
        Wait(Classroom.SwitchClass(chosen));
        Backend.Faults.Mend();
        // The same class is chosen again after the failure, so the service must request the
        // missing part anew instead of keeping the incomplete class.
        Wait(Classroom.SwitchClass(chosen));
        var opened = Classroom.SelectedClass!;
        Until(() => opened.RecentHistory.Count() == TaughtLessons);
        Assert.Equal(2, opened.Enrollment.Count());
        // Once both parts have loaded, choosing the class again needs no further waiting.
        Assert.True(Classroom.SwitchClass(chosen).IsDeleted);
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void ClassroomServiceSavesTaughtLessonsAndTheCourse()
    {
        Connect("teacher");
        Wait(Classroom.SwitchClass(Classroom.School.School!.Classes![1]));
        var course = Guid.NewGuid();
        var pupil = Guid.NewGuid();
        Run(Classroom.SelectedClass!.UpdateCourse(course));
        Run(Classroom.SelectedClass.PostHistory(new HistoricalLessonComplex
        {
            LessonName = "Fruit",
            StartedAt = new DateTime(2026, 9, 1, 9, 0, 0, DateTimeKind.Utc),
            Roll = [new RollCallRecord { AccountId = pupil, Status = RollCallStatus.Present }],
        }));

        var taught = Classroom.SelectedClass.RecentHistory.Single();
        // The recent history is a list of summaries. The roll belongs to the full entry, which has
        // to be loaded before its value is read.
        var entry = Classroom.SelectedClass.GetHistoryEntry(taught.Id);
        Wait(entry);
        Assert.Equal("Fruit", taught.LessonName);
        Assert.Equal(RollCallStatus.Present, entry.Value.Result!.Roll!.Single().Status);
        Assert.Equal(course.ToString(), (string)Backend.Accounts["teacher"].Data["classroom"]!["School"]!["Classes"]![1]!["CourseId"]!);
    }

    [Fact]
    public void ClassStoreKeepsATaughtLessonIfTheClassroomRestartsBeforeTheAnswer()
    {
        Connect("teacher");
        Wait(Classroom.SwitchClass(Classroom.School.School!.Classes![1]));
        var store = Classroom.SelectedClass!;
        var posting = new Coroutine(() => store.PostHistory(new HistoricalLessonComplex { LessonName = "Fruit", StartedAt = Clock.UtcNow }));
        // Deleting the coroutine right after its start stands for a classroom that is closed
        // before the backend answers. The post must go on without it.
        posting.Delete();
        // Only the backend gives a lesson its id.
        Until(() => store.RecentHistory.All(static lesson => lesson.Id != Guid.Empty));
        Assert.Equal("Fruit", Assert.Single(store.RecentHistory).LessonName);
    }

    [Fact]
    public void ClassStoreRestoresTheSavedCourseIfTheLastOfSeveralChoicesIsRefused()
    {
        Connect("teacher");
        var chosen = Classroom.School.School!.Classes![1];
        Wait(Classroom.SwitchClass(chosen));
        // Taken before either choice, because UpdateCourse changes the course that the class
        // shows.
        var saved = chosen.CourseId;
        var request = $"POST classroom/api/classes/{chosen.Id}";
        Backend.Faults.Add(request, "503");
        _ = new Coroutine(() => Classroom.SelectedClass!.UpdateCourse(Guid.NewGuid()));
        var isRefused = false;
        _ = new Coroutine(() => Classroom.SelectedClass!.UpdateCourse(Guid.NewGuid(), () => isRefused = true));
        // Both posts use the same address, so the 503 has to be removed before the 400 can refuse
        // the last choice.
        Backend.Faults.Mend();
        Backend.Faults.Add(request, "400");
        Until(() => isRefused);
        // The first choice was never stored either, so the class must return to the course from
        // before both choices, not to the first one.
        Assert.Equal(saved, chosen.CourseId);
        ClaimErrors("^Http Error");
    }

    [Fact]
    public void ClassroomServiceLoadsNothingForAChildAccount()
    {
        Connect("child");
        Assert.Null(Classroom.Account);
        Assert.Null(Classroom.School.School);
        ClaimErrors("^Http Error");
    }
}
