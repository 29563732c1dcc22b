///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Notification.NotificationLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Notification;

/// <summary>
/// Binds a notification with an icon, a message and two labelled buttons, resolved once from root.
/// The root object is exposed too, so calling code can show, hide or remove the whole notification
/// through the same layout. Choosing the icon, the wording and how many buttons to show is up to
/// that code.
/// </summary>
public class NotificationLayout
{
	public NotificationLayout(global::GameEngine.SceneObject root)
	{
		// No lookup is needed, since the notification is the root itself.
		Notification = root;
		IconImage = root.Require("Icon").Get<global::GameEngine.UiImage>()!;
		Message = root.Require("Message").Get<global::TeacherDashboardText>()!;
		ButtonOne = root.Require("ButtonOne").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Each label is a child of its button, so hiding a button also hides its text.
		ButtonOneText = root.Require("ButtonOne/Text").Get<global::TeacherDashboardText>()!;
		ButtonTwo = root.Require("ButtonTwo").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ButtonTwoText = root.Require("ButtonTwo/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject Notification { get; private set; }
	
	public global::GameEngine.UiImage IconImage { get; private set; }
	
	public global::TeacherDashboardText Message { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ButtonOne { get; private set; }
	
	public global::TeacherDashboardText ButtonOneText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ButtonTwo { get; private set; }
	
	public global::TeacherDashboardText ButtonTwoText { get; private set; }
}
