///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.UIs.DebriefPopup.DebriefPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.UIs.DebriefPopup;

public class DebriefPopupLayout
{
	public DebriefPopupLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Find("Modal/Title")!.Get<global::TeacherDashboardText>()!;
		Button = root.Find("Modal/Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ButtonText = root.Find("Modal/Button/ButtonText")!.Get<global::TeacherDashboardText>()!;
		MessageText = root.Find("Modal/Overview/Text")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText ButtonText { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
}
