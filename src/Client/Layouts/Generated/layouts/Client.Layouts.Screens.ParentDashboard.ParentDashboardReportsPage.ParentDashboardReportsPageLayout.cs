///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardReportsPage.ParentDashboardReportsPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardReportsPage;

/// <summary>
/// Exposes the view button of the reports page, the one element this class resolves from the page's
/// root.
/// </summary>
public class ParentDashboardReportsPageLayout
{
	public ParentDashboardReportsPageLayout(global::GameEngine.SceneObject root)
	{
		// The button lies three levels down, inside the speech bubble's main bubble, so
		// rearranging the bubble breaks this path.
		ViewButtonTeacherDashboardButton = root.Require("SpeechBubble/MainBubble/ViewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton ViewButtonTeacherDashboardButton { get; private set; }
}
