///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.SetupFlowBG.SetupFlowBGLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.SetupFlowBG;

/// <summary>
/// Binds the backdrop of a setup flow: two heading labels and the rect of a holder node. Nothing is
/// added to the holder here.
/// </summary>
public class SetupFlowBGLayout
{
	public SetupFlowBGLayout(global::GameEngine.SceneObject root)
	{
		// Header1 and Header2 are told apart only by their numbers; exchanging them would compile
		// and swap the two texts.
		WelcomeText = root.Require("LogoContent/Header1").Get<global::TeacherDashboardText>()!;
		SubHeaderText = root.Require("LogoContent/Header2").Get<global::TeacherDashboardText>()!;
		PanelHolder = root.Require("PanelHolder").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::TeacherDashboardText WelcomeText { get; private set; }
	
	public global::TeacherDashboardText SubHeaderText { get; private set; }
	
	public global::GameEngine.UiRect PanelHolder { get; private set; }
}
