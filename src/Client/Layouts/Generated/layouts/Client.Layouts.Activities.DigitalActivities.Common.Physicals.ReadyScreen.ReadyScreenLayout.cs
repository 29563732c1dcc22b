///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.Physicals.ReadyScreen.ReadyScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.Physicals.ReadyScreen;

/// <summary>
/// Binds the contents of a ready screen's modal to typed properties when constructed. Title, button
/// and button caption are fixed parts of the modal, whereas ContentParent is exposed as a bare
/// rectangle with nothing below it looked up.
/// </summary>
public class ReadyScreenLayout
{
	public ReadyScreenLayout(global::GameEngine.SceneObject root)
	{
		// All four paths start at Modal, so the root must be the object that contains Modal, and
		// renaming Modal affects each of them.
		TitleTeacherDashboardText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		Button = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ButtonTextTeacherDashboardText = root.Require("Modal/Button/ButtonText").Get<global::TeacherDashboardText>()!;
		ContentParentRectTransform = root.Require("Modal/ContentParent").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::TeacherDashboardText TitleTeacherDashboardText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText ButtonTextTeacherDashboardText { get; private set; }
	
	public global::GameEngine.UiRect ContentParentRectTransform { get; private set; }
}
