///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassSelectionPanel.ClassSelectionPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassSelectionPanel;

public class ClassSelectionPanelLayout
{
	public ClassSelectionPanelLayout(global::GameEngine.SceneObject root)
	{
		MyClassButton = root.Require("ContentPanel/MyClassButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MyClassButtonText = root.Require("ContentPanel/MyClassButton/Text").Get<global::TeacherDashboardText>()!;
		CardHolder = root.Require("ContentPanel/CardHolder");
		RightArrowImage = root.Require("ContentPanel/RightArrow").Get<global::GameEngine.UiImage>()!;
		RightArrow = root.Require("ContentPanel/RightArrow").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LeftArrowImage = root.Require("ContentPanel/LeftArrow").Get<global::GameEngine.UiImage>()!;
		LeftArrow = root.Require("ContentPanel/LeftArrow").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PageNumbersText = root.Require("ContentPanel/PageNumbers").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton MyClassButton { get; private set; }
	
	public global::TeacherDashboardText MyClassButtonText { get; private set; }
	
	public global::GameEngine.SceneObject CardHolder { get; private set; }
	
	public global::GameEngine.UiImage RightArrowImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton RightArrow { get; private set; }
	
	public global::GameEngine.UiImage LeftArrowImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LeftArrow { get; private set; }
	
	public global::TeacherDashboardText PageNumbersText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
