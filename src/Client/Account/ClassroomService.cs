using System.Collections;
using System.Collections.Generic;
using Client.Logging;
using Client.TeacherPlatform.CourseData;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>The account of a teacher in the Teacher Platform.</summary>
public sealed class ClassroomService(SecuredHttpClient client, LocationData location) : PelloraService(client, location)
{
    private static readonly string[] OfflineFlags =
        ["Levels", "Topics", "Phonics", "Resources", "Sidebar", "LessonOverview", "RollCall", "OneTouchStart", "MyLessons"];

    private readonly List<ClassStore> _classCache = [];

    /// <summary>The teacher's account record; null if it failed to load, even when signed in.</summary>
    public ClassroomUser? Account { get; set; }

    public ISchoolStore School { get; set; } = null!;

    /// <summary>The class that the teacher works with, if one is chosen.</summary>
    public IClassStore? SelectedClass { get; set; }

    internal override bool IsAccountLoaded => Account != null && School.School != null;

    public override IEnumerator InitialiseOnline()
    {
        var outbox = OpenOutbox("classroom");
        Account = null;
        SelectedClass = null;
        _classCache.Clear();
        Analytics = new Analytics(HttpClient);
        yield return InitClassroomUser();
        School = new SchoolStore(outbox);
        yield return School.Initialise();
        FlagStore = new InGameFlagStore(outbox);
        yield return FlagStore.Initialise();
        outbox.Start();
        Initialized = true;
    }

    public override IEnumerator InitialiseOffline()
    {
        Close();
        HttpClient.ContinueAsGuest();
        Account = new ClassroomUser();
        ProductFlags = new ProductFlags([]);
        ProductFlags.SetFlag("Courses", string.Join(',', StaticCourseData.OfflineCourses));
        foreach (var flag in OfflineFlags)
            ProductFlags.SetFlag(flag, null);
        Analytics = new AnalyticsOffline();
        School = new SchoolStoreOffline();
        yield return School.Initialise();
        SelectedClass = new ClassStoreOffline();
        yield return SelectedClass.Initialise();
        // A guest who returns to the sign-in screen keeps their settings.
        if (!IsOffline)
        {
            FlagStore = new InGameFlagMemoryStore();
            yield return FlagStore.Initialise();
        }

        IsOffline = true;
        Initialized = true;
        ServerLogger.LogMessage("User Logged In As Guest");
    }

    public override IEnumerator RefreshAccount() => InitClassroomUser();

    /// <summary>Selects a class, or none, and returns a transient that ends when the class has loaded, or has failed to.</summary>
    public Transient SwitchClass(Class? classToSwitch)
    {
        if (classToSwitch == null)
        {
            SelectedClass = null;
            return Transient.DeletedTransient();
        }

        var store = _classCache.Find(store => store.Class.Id == classToSwitch.Id);
        if (store == null)
        {
            store = new ClassStore(Outbox!, classToSwitch);
            _classCache.Add(store);
        }

        SelectedClass = store;
        return store.Load();
    }

    private IEnumerator InitClassroomUser() => LoadUser<ClassroomUser>("classroomuser/", account =>
    {
        Account = account;
        ApplyFlagsAndAnswerSurvey(account.Flags, account.RequiresSurvey);
    });
}
