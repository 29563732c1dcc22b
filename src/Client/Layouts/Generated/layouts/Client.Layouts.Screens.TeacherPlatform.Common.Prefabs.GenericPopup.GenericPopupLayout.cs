///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.GenericPopup.GenericPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.GenericPopup;

public class GenericPopupLayout
{
	public GenericPopupLayout(global::GameEngine.SceneObject root)
	{
		MessageText = root.Require("Popup/Message").Get<global::TeacherDashboardText>()!;
		OkButton = root.Require("Popup/ButtonOne").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ButtonText = root.Require("Popup/ButtonOne/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText MessageText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton OkButton { get; private set; }
	
	public global::TeacherDashboardText ButtonText { get; private set; }
}
