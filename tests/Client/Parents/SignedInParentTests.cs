/*
 * Follows a signed-in parent through the dashboard: opening the report, saving settings, closing
 * the parental gate and logging out. Each test signs in through the base class, works the screens
 * by taps, and reads the outcome from the local backend's requests or from Pellora.WorldService.
 */
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.ParentDashboard;
using Client.Screens;
using Client.Screens.Common;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.Parents;

public sealed class SignedInParentTests : SignedInParentTestBase
{
    [Fact]
    public void SignedInParentOpensTheReportInTheBrowser()
    {
        SignIn("child");
        Tap("ParentDashButton");
        Tap("ReportButton");
        Shot("report");
        Tap("ViewButton");
        Assert.Equal($"{DeploymentSettings.Current.Backend}/reports/student/{Pellora.WorldService!.Account!.Id}", Backend.OpenedPage);
        Shot("report-opened");
        Assert.True(Shows(Backend.OpenedPage!));
    }

    [Fact]
    public void SignedInParentSavesTheSettingsAndTheChildsName()
    {
        // The selector starts at fifteen minutes. This is the choice to which its PreviousButton leads.
        const int ShorterMinutes = 5;
        SignIn("child");
        Tap("ParentDashButton");
        Tap("SettingsButton");
        Tap("PreviousButton");
        Shot("settings");
        AnswerParentalGate();
        Tap("OKButton");
        // The request holds the flag as a number, hence the cast. Waiting for it also makes sure
        // that the save has gone out before the name is checked.
        GoOnUntil(() => Posted($"\"Key\":{(int)InGameFlags.HomePlayDuration},\"Value\":{ShorterMinutes}"));
        // The field would not accept a name with a space, but saving other settings must not change a stored one.
        Assert.Equal("Captain Charlie", Pellora.WorldService!.Avatar.StudentData.Name);

        // Typed in lower case, but expected with a capital in the request.
        Type("NameField/InputField", "charles");
        AnswerParentalGate();
        Tap("OKButton");
        GoOnUntil(() => Posted("\"Name\":\"Charles\""));
    }

    [Fact]
    public void ParentalGateDoesNotOpenAfterItsScreenHasClosed()
    {
        SignIn("child");
        Tap("ParentDashButton");
        Until(ScreenManager.CurrentIs<GenericScreen<ParentDashboardScreen>>);
        ParentAuthenticationScreen.Overlay(onAuth: null, ParentAuthenticationScreen.Mode.Dashboard);
        // Goes back in the same frame as the overlay, before the gate can have finished opening. A
        // second later the welcome screen must still be the current one.
        ScreenManager.Back(ScreenManager.Current!);
        Wait(1);
        Assert.IsType<GenericScreen<WelcomeScreen>>(ScreenManager.Current);
    }

    [Fact]
    public void SomebodyElseCanSignInAfterAParentHasLoggedOut()
    {
        SignIn("child");
        Tap("ParentDashButton");
        Tap("SettingsButton");
        // Set before logging out, so that the next sign-in already gets the other account.
        Backend.Person = "new";
        Tap("LogOutButton");
        // Without this wait, the old session's screens could be taken for the new start.
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Assert.Equal("new", Pellora.WorldService!.HttpClient.GetUserName());
    }
}
