using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>The base class of the dashboard's pages. A page updates its content when it is activated.</summary>
public abstract class ParentDashboardPage(Scope scope, ParentDashboardScreen dashboard) : Physical(scope)
{
    public override bool CanvasObject => true;

    protected ParentDashboardScreen Dashboard { get; } = dashboard;
}
