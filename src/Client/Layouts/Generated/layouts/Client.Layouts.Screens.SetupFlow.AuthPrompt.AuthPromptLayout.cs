///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.AuthPrompt.AuthPromptLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.AuthPrompt;

public class AuthPromptLayout
{
	public AuthPromptLayout(global::GameEngine.SceneObject root)
	{
		PromptContentSceneObject = root.Find("PromptContent")!;
		ErrorText = root.Find("PromptContent/ErrorText")!.Get<global::TeacherDashboardText>()!;
		YesButton = root.Find("PromptContent/YesButton")!.Get<global::GameEngine.UiButton>()!;
		YesText = root.Find("PromptContent/YesButton/Label")!.Get<global::TeacherDashboardText>()!;
		NoButton = root.Find("PromptContent/NoButton")!.Get<global::GameEngine.UiButton>()!;
		NoText = root.Find("PromptContent/NoButton/Label")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject PromptContentSceneObject { get; private set; }
	
	public global::TeacherDashboardText ErrorText { get; private set; }
	
	public global::GameEngine.UiButton YesButton { get; private set; }
	
	public global::TeacherDashboardText YesText { get; private set; }
	
	public global::GameEngine.UiButton NoButton { get; private set; }
	
	public global::TeacherDashboardText NoText { get; private set; }
}
