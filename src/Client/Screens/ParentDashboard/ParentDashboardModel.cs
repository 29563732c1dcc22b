namespace Client.ParentDashboard;

/// <summary>Stores whether the parents' area is open, which consists of the welcome screen and the parents' dashboard.</summary>
public sealed class ParentDashboardModel
{
    private ParentDashboardModel()
    {
    }

    public static ParentDashboardModel Instance { get; } = new();

    public static bool IsInDashboard { get; private set; }

    public void SetInDashboard() => IsInDashboard = true;

    public void ExitDashboard() => IsInDashboard = false;
}
