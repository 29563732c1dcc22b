using Client.Account;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardReportsPage;
using Tech.Engine;
using Tech.Engine.WebView;
using Tech.Pellora;

namespace Client.ParentDashboard;

/// <summary>The dashboard page with a button that opens the child's report in the browser. Guests see that there is no report for them.</summary>
/// <remarks>Whether a browser has really opened is unknown, so the page then also shows the address.</remarks>
public sealed class ParentDashboardReportsPage(Scope scope, ParentDashboardScreen dashboard) : ParentDashboardPage(scope, dashboard)
{
    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardReportsPage;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var isGuest = Pellora.WorldService!.IsOffline;
        var button = new ParentDashboardReportsPageLayout(SceneObject).ViewButtonTeacherDashboardButton;
        button.OnClick += OpenReport;
        button.SceneObject.Active = !isGuest;
        SceneObject.Require("SpeechBubble/MainBubble/NoReports").Active = isGuest;
    }

    private void OpenReport()
    {
        var address = $"{Pellora.AddressOf(Endpoint.VelmontReports)}student/{Pellora.WorldService!.Account!.Id}";
        WebView.OpenURL(address);
        var bubble = SceneObject.Require("SpeechBubble/MainBubble");
        bubble.Require("Body").Active = false;
        bubble.Require("Opened").Active = true;
        bubble.Require("Opened/Address").Get<TeacherDashboardText>()!.Text = address;
    }
}
