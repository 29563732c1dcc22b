///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.UpdateClientPopup.UpdateClientPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.UpdateClientPopup;

/// <summary>
/// Binds the title and the two buttons of a popup so that callers can set the text and attach
/// handlers. What either button does is not decided here.
/// </summary>
public class UpdateClientPopupLayout
{
	public UpdateClientPopupLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("Header/Title").Get<global::TeacherDashboardText>()!;
		// Both buttons are looked up straight from the root, whereas the title lies one level
		// down, inside Header.
		CancelButton = root.Require("CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		OkButton = root.Require("OkButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton OkButton { get; private set; }
}
