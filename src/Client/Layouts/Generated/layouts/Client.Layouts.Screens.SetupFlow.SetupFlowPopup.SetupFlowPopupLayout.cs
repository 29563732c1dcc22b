///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.SetupFlowPopup.SetupFlowPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.SetupFlowPopup;

/// <summary>
/// Binds a popup with a title, a message and one button, all under Container, for callers to fill
/// in and wire up.
/// </summary>
public class SetupFlowPopupLayout
{
	public SetupFlowPopupLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("Container/Header/Title").Get<global::TeacherDashboardText>()!;
		Message = root.Require("Container/Message").Get<global::TeacherDashboardText>()!;
		// The button hangs directly from Container, and no label for it is exposed, so its caption
		// cannot be set through this class.
		Button = root.Require("Container/Button").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Message { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
