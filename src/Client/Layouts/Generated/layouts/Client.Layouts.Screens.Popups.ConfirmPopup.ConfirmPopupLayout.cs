///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.ConfirmPopup.ConfirmPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.ConfirmPopup;

/// <summary>
/// Binds a two-button popup: header, title, message, and an OK and a Cancel button, each with its
/// own label. The lookups run once in the constructor and do not depend on each other, so their
/// order is free. Texts and click handlers are left to the caller.
/// </summary>
public class ConfirmPopupLayout
{
	public ConfirmPopupLayout(global::GameEngine.SceneObject root)
	{
		// Title is a child of this node, so acting on the whole header also affects TitleText
		// below.
		HeaderSceneObject = root.Require("Container/Header");
		TitleText = root.Require("Container/Header/Title").Get<global::TeacherDashboardText>()!;
		MessageText = root.Require("Container/Message").Get<global::TeacherDashboardText>()!;
		OKButton = root.Require("Container/Footer/OKButton").Get<global::GameEngine.UiButton>()!;
		// The label is a child node named Text under the button, so it is fetched by its own
		// longer path.
		OKButtonText = root.Require("Container/Footer/OKButton/Text").Get<global::TeacherDashboardText>()!;
		CancelButton = root.Require("Container/Footer/CancelButton").Get<global::GameEngine.UiButton>()!;
		CancelButtonText = root.Require("Container/Footer/CancelButton/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject HeaderSceneObject { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
	
	public global::GameEngine.UiButton OKButton { get; private set; }
	
	public global::TeacherDashboardText OKButtonText { get; private set; }
	
	public global::GameEngine.UiButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelButtonText { get; private set; }
}
