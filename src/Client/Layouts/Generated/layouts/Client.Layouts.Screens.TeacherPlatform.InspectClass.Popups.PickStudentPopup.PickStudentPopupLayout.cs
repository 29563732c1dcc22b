///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.PickStudentPopup.PickStudentPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.PickStudentPopup;

/// <summary>
/// Holds the student picker's popup object, list content and save and close buttons, resolved once
/// by the constructor. No selection is stored here; the caller has to keep track of it.
/// </summary>
public class PickStudentPopupLayout
{
	public PickStudentPopupLayout(global::GameEngine.SceneObject root)
	{
		// The other three paths begin with Popup, so root is the object above it. Hiding Popup
		// hides the list and both buttons while root itself stays active.
		Popup = root.Require("Popup");
		ScrollContent = root.Require("Popup/StudentsContainer/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		SaveButton = root.Require("Popup/BottomPanel/SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CloseButton = root.Require("Popup/BottomPanel/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject Popup { get; private set; }
	
	public global::GameEngine.UiRect ScrollContent { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
