///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ProfileSlidingPanel.ProfileSlidingPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ProfileSlidingPanel;

public class ProfileSlidingPanelLayout
{
	public ProfileSlidingPanelLayout(global::GameEngine.SceneObject root)
	{
		AdminButton = root.Require("ProfileSlidingPanelMain/AdminButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChangeClassButton = root.Require("ProfileSlidingPanelMain/ChangeClassButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SupportButton = root.Require("ProfileSlidingPanelMain/SupportButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LogoutButton = root.Require("ProfileSlidingPanelMain/LogoutButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CloseButton = root.Require("ProfileSlidingPanelMain/ExitButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		BuildVersion = root.Require("ProfileSlidingPanelMain/BuildVersion").Get<global::TeacherDashboardText>()!;
		CloseProfilePanelButton = root.Require("ProfileSlidingPanelMain/CloseProfilePanelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton AdminButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChangeClassButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SupportButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LogoutButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::TeacherDashboardText BuildVersion { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseProfilePanelButton { get; private set; }
}
