///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen.ParentDashboardBlockeerScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen;

public class ParentDashboardBlockeerScreenLayout
{
	public ParentDashboardBlockeerScreenLayout(global::GameEngine.SceneObject root)
	{
		SettingsImage = root.Find("SettingsImage")!;
		ExplanationText = root.Find("SettingsExplanation")!.Get<global::TeacherDashboardText>()!;
		InstructionsText = root.Find("instructionsText")!.Get<global::TeacherDashboardText>()!;
		DescriptionText = root.Find("DescriptionText")!.Get<global::TeacherDashboardText>()!;
		TimeSetter = root.Find("TimeSetter")!;
		ParentAuthorisationDisplay = root.Find("ParentAuthorisationDisplay")!;
		CloseButton = root.Find("CloseButton")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject SettingsImage { get; private set; }
	
	public global::TeacherDashboardText ExplanationText { get; private set; }
	
	public global::TeacherDashboardText InstructionsText { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::GameEngine.SceneObject TimeSetter { get; private set; }
	
	public global::GameEngine.SceneObject ParentAuthorisationDisplay { get; private set; }
	
	public global::GameEngine.UiButton CloseButton { get; private set; }
}
