///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.AdminAccountRow.AdminAccountRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.AdminAccountRow;

/// <summary>
/// Binds the controls of one account row to typed properties when it is constructed, so calling
/// code reads components instead of searching the scene by name. The private setters are used only
/// in the constructor, so the references stay fixed for the life of the object.
/// </summary>
public class AdminAccountRowLayout
{
	public AdminAccountRowLayout(global::GameEngine.SceneObject root)
	{
		// The string must match the child's name under root; the ! only silences the nullable
		// warning and checks nothing at run time.
		NameText = root.Require("Name").Get<global::TeacherDashboardText>()!;
		ClassesText = root.Require("Classes").Get<global::TeacherDashboardText>()!;
		ConnectButton = root.Require("ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText NameText { get; private set; }
	
	public global::TeacherDashboardText ClassesText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
}
