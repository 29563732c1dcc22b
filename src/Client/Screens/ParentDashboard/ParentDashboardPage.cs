using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>Base of the dashboard's pages. A page brings itself up to date when it is set active.</summary>
public abstract class ParentDashboardPage(Scope scope, ParentDashboardScreen dashboard) : Physical(scope)
{
    public override bool CanvasObject => true;

    protected ParentDashboardScreen Dashboard { get; } = dashboard;
}
