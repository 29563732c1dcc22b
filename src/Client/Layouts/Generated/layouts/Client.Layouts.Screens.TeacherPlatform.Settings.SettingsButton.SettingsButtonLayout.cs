///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Settings.SettingsButton.SettingsButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Settings.SettingsButton;

/// <summary>
/// Binds one settings button and its label to typed properties when constructed from the button's
/// own scene object.
/// </summary>
public class SettingsButtonLayout
{
	public SettingsButtonLayout(global::GameEngine.SceneObject root)
	{
		// Read from the root, not a child, so the object passed in must itself carry the button
		// component.
		SettingsButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton SettingsButton { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
