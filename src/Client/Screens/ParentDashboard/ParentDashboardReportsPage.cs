using Client.Account;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardReportsPage;
using Tech.Engine;
using Tech.Engine.WebView;
using Tech.Pellora;

namespace Client.ParentDashboard;

/// <summary>The dashboard page with a button that opens the child's report in the browser. Guests see that there is no report for them.</summary>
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
        SceneObject.Find("SpeechBubble/MainBubble/NoReports")!.Active = isGuest;
    }

    private static void OpenReport()
    {
        var manifest = WrenfoldApp.BuildManifest;
        var reports = Configuration.GetConfiguration(
            Endpoint.VelmontReports, manifest.ServerAddress, manifest.InitialServerRegion, fromLauncher: false, fromChina: false);
        WebView.OpenURL($"{reports.ServiceUrl}student/{Pellora.WorldService!.Account!.Id}");
    }
}
