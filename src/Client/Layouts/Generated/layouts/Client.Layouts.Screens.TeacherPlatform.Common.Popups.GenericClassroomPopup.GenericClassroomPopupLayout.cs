///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Popups.GenericClassroomPopup.GenericClassroomPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Popups.GenericClassroomPopup;

/// <summary>
/// Binds a general-purpose popup made of a header with title and close button, a message, and a
/// footer with two labelled buttons. The buttons are numbered rather than named by purpose, so
/// calling code supplies both their labels and their meaning. The constructor only gathers
/// references from root and attaches no handlers.
/// </summary>
public class GenericClassroomPopupLayout
{
	public GenericClassroomPopupLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Header/Title").Get<global::TeacherDashboardText>()!;
		// The close button belongs to the header, apart from the footer pair, so it stays
		// available when the footer buttons are hidden.
		CloseButton = root.Require("Header/Close").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MessageText = root.Require("Message").Get<global::TeacherDashboardText>()!;
		Button1 = root.Require("Footer/Button1").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The label object is named Label here, not Text, and must be addressed through its own
		// button.
		Button1LabelText = root.Require("Footer/Button1/Label").Get<global::TeacherDashboardText>()!;
		Button2 = root.Require("Footer/Button2").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Button2LabelText = root.Require("Footer/Button2/Label").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button1 { get; private set; }
	
	public global::TeacherDashboardText Button1LabelText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button2 { get; private set; }
	
	public global::TeacherDashboardText Button2LabelText { get; private set; }
}
