///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.ParentDashboard.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the parent dashboard's screen, header, pages and related pieces. The page keys are not one
/// unbroken run: ParentDashboardScreen at 6 lies between the reports page at 5 and the settings
/// page at 7.
/// </summary>
public enum ParentDashboard
{
	ParentDashboardBlockeerScreen,
	ParentDashboardHeader,
	ParentDashboardLearningProgressPage,
	ParentDashboardLibraryPage,
	ParentDashboardOverviewPage,
	ParentDashboardReportsPage,
	ParentDashboardScreen,
	ParentDashboardSettingsPage,
	SpinningWorldClassroomLogo,
	SpinningWorldWorldLogo,
	StorybookButton,
	WelcomeScreen,
}
