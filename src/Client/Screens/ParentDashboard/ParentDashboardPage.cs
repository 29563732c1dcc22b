using Tech.Engine;

namespace Client.ParentDashboard;

/// <summary>The base class of the dashboard's pages.</summary>
public abstract class ParentDashboardPage(Scope scope, ParentDashboardScreen dashboard) : Physical(scope)
{
    public override bool CanvasObject => true;

    protected ParentDashboardScreen Dashboard { get; } = dashboard;
}
