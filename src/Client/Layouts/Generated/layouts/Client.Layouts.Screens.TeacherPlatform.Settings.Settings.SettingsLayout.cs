///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Settings.Settings.SettingsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Settings.Settings;

/// <summary>
/// Binds the nodes of the teacher settings screen to typed properties. The constructor looks up
/// each child by name under the given root, and the private setters keep callers from replacing the
/// references afterwards.
/// </summary>
public class SettingsLayout
{
	public SettingsLayout(global::GameEngine.SceneObject root)
	{
		VersionText = root.Require("VersionText").Get<global::TeacherDashboardText>()!;
		TeacherNameText = root.Require("TeacherName").Get<global::TeacherDashboardText>()!;
		UsernameText = root.Require("Username").Get<global::TeacherDashboardText>()!;
		// Held as the scene object itself, since no component is read from this node.
		ButtonGroup = root.Require("ButtonGroup");
	}
	
	public global::TeacherDashboardText VersionText { get; private set; }
	
	public global::TeacherDashboardText TeacherNameText { get; private set; }
	
	public global::TeacherDashboardText UsernameText { get; private set; }
	
	public global::GameEngine.SceneObject ButtonGroup { get; private set; }
}
