/*
 * Follows a parent through the dashboard against a backend that runs inside the test. SignIn
 * points the program at that backend and gets past the sign-in question. The test then taps its
 * way through report, settings and logout, and checks what arrived in the backend's requests as
 * well as what the program holds.
 */
using System.IO;
using System.Linq;
using Backend;
using Client;
using Client.Account;
using Client.EntrySequence;
using GameEngine;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Parents;

public sealed class SignedInParentTests : ParentsTest
{
    private readonly BackendHost _backend = BackendHost.Start(new BackendOptions { Time = new ProgramTime() });
    private string _opened = "";

    /// <summary>
    /// The backend goes last, so it is still there while the base class shuts down.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        _backend.Dispose();
    }

    [Fact]
    public void The_report_opens_and_settings_reach_the_account_and_logging_out_leaves_it()
    {
        SignIn();
        Tap("ParentDashButton");
        Tap("ReportButton");
        Shot("report");
        Tap("ViewButton");
        Assert.Equal($"{DeploymentSettings.Current.Backend}/reports/student/{Pellora.WorldService!.Account!.Id}", _opened);

        Tap("SettingsButton");
        Tap("PreviousButton");
        Shot("settings");
        AnswerTheSum();
        Tap("OKButton");
        GoOnUntil(() => Posted("\"Key\":5000,\"Value\":5"));
        Assert.Equal("Captain Charlie", Pellora.WorldService.Avatar.StudentData.Name);

        Type("NameField/InputField", "charles");
        AnswerTheSum();
        Tap("OKButton");
        // The name was typed in small letters and must arrive with a capital.
        GoOnUntil(() => Posted("\"Name\":\"Charles\""));

        Tap("LogOutButton");
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Assert.True(Pellora.WorldService.IsOffline);
    }

    private void SignIn()
    {
        var settings = Path.GetTempFileName();
        File.WriteAllText(settings, _backend.Settings());
        DeploymentSettings.Current = DeploymentSettings.Read(settings);
        File.Delete(settings);
        // Stands in for opening a browser: it keeps the address for the test to compare and starts
        // the visit without waiting for it.
        ApplicationModule.Current.Open = address =>
        {
            _ = Visitor.Visit(_opened = address, "child");
            return true;
        };
        Start(Product.WrenfoldWorld, backend: DeploymentSettings.Current.Backend);
        // The pattern wants exactly one such button, and a tap must wait until it can be pressed.
        GoOnUntil(static () => All("YesButton") is [var signIn] && signIn.Get<UiButton>()!.Interactable);
        Tap("YesButton");
        GoOnToWelcome();
    }

    /// <summary>
    /// Looks through all requests so far, so a text must be one that no earlier step has sent.
    /// </summary>
    private bool Posted(string text) => _backend.Requests.Any(request => request.Body.Contains(text));
}
