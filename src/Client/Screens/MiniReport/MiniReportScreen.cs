using Tech.Engine;

namespace Client.Screens.MiniReport;

/// <summary>Shows what the child has learnt. Without results to show, it leads to the parents at once.</summary>
public sealed class MiniReportScreen : Screen
{
    public enum MiniReportScreenResult
    {
        Closed,
        ToParentDashboard,
    }

    public MiniReportScreenResult Result => MiniReportScreenResult.ToParentDashboard;

    /// <param name="timeExpired">Whether the way to the parents leads through the parental gate.</param>
    public static MiniReportScreen Create(bool timeExpired) => new();

    protected override void CreatePhysicals()
    {
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        ScreenManager.Back(this);
    }
}
