using Client;
using Client.Account;
using Client.EntrySequence;
using Tech.General;
using Xunit;

namespace Tests.Parents;

public sealed class SignedInParentTests : SignedInParentTestBase
{
    [Fact]
    public void SignedInParentCanOpenTheReportSaveSettingsAndLogOut()
    {
        SignIn("child");
        Tap("ParentDashButton");
        Tap("ReportButton");
        Shot("report");
        Tap("ViewButton");
        Assert.Equal($"{DeploymentSettings.Current.Backend}/reports/student/{Pellora.WorldService!.Account!.Id}", OpenedPage);
        Shot("report-opened");
        Assert.True(Shows(OpenedPage!));

        Tap("SettingsButton");
        Tap("PreviousButton");
        Shot("settings");
        AnswerParentalGate();
        Tap("OKButton");
        GoOnUntil(() => Posted("\"Key\":5000,\"Value\":5"));
        Assert.Equal("Captain Charlie", Pellora.WorldService.Avatar.StudentData.Name);

        Type("NameField/InputField", "charles");
        AnswerParentalGate();
        Tap("OKButton");
        GoOnUntil(() => Posted("\"Name\":\"Charles\""));

        Account = "new";
        Tap("LogOutButton");
        Wait(1);
        Shot("log-out");
        AnswerParentalGate();
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Assert.Equal("new", Pellora.WorldService.HttpClient.GetUserName());
    }
}
