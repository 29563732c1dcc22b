using System;
using System.Linq;
using System.Runtime.CompilerServices;
using Client;
using Client.EntrySequence;
using Newtonsoft.Json.Linq;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Classroom;

/// <summary>Base of classroom tests in which a teacher is signed in to a local backend.</summary>
public abstract class SignedInClassroomTestBase : ClassroomTestBase
{
    protected SignedInClassroomTestBase() => Backend = Own(new BackendDriver(this));

    protected BackendDriver Backend { get; }

    /// <summary>The taught lessons that have reached the backend.</summary>
    protected JObject[] PostedLessons =>
    [
        .. Backend.Requests.Where(static request => request.Method == "POST" && request.Address.EndsWith("/History"))
            .Select(static request => JObject.Parse(request.Body)),
    ];

    /// <param name="expectedErrors">Matches the errors of a part of the account that does not load; null expects none.</param>
    protected void SignIn(string person = "head", string? expectedErrors = null)
    {
        Backend.Person = person;
        Start(Product.WrenfoldTeacherPlatform, backend: DeploymentSettings.Current.Backend);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, expectedErrors == null ? null : () => AllowErrors(expectedErrors));
        UntilWelcomed();
    }

    protected void ChooseClass(string name)
    {
        TapText(name);
        UntilAnswered(() => Platform.Layout.ClassName.Text == name);
    }

    /// <summary>Waits for the backend, and for the navigation that follows.</summary>
    protected void UntilAnswered(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        UntilInRealTime(condition, WaitingFrameSeconds, what);
        Settle();
    }

    /// <summary>Waits until a taught lesson has reached the backend, and checks that it is the only one.</summary>
    protected JObject PostedLesson()
    {
        UntilAnswered(() => PostedLessons.Length > 0, "a posted lesson");
        OpenRequests.WaitForAll();
        return Assert.Single(PostedLessons);
    }
}
