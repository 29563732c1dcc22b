///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.GenericPopup.GenericPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.GenericPopup;

/// <summary>
/// Binds a popup with a header, a message and one button, resolved once from paths under Container.
/// There is no cancel path, so a caller needing a second choice cannot get it from this class.
/// </summary>
public class GenericPopupLayout
{
	public GenericPopupLayout(global::GameEngine.SceneObject root)
	{
		HeaderSceneObject = root.Require("Container/Header");
		// Declared as UiText, while the message and button label are TeacherDashboardText, so code
		// handling all three must allow for the difference.
		TitleText = root.Require("Container/Header/Title").Get<global::GameEngine.UiText>()!;
		MessageText = root.Require("Container/Message").Get<global::TeacherDashboardText>()!;
		// The node is called plain Button, although the property is OKButton.
		OKButton = root.Require("Container/Footer/Button").Get<global::GameEngine.UiButton>()!;
		OKButtonText = root.Require("Container/Footer/Button/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject HeaderSceneObject { get; private set; }
	
	public global::GameEngine.UiText TitleText { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
	
	public global::GameEngine.UiButton OKButton { get; private set; }
	
	public global::TeacherDashboardText OKButtonText { get; private set; }
}
