///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen.ParentDashboardBlockeerScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardBlockeerScreen;

/// <summary>
/// Gathers the texts, close button and embedded sections of the parent dashboard's blocker screen,
/// all of them direct children of the root. The time setter and the authorisation form are exposed
/// as whole objects, and their inner controls are not resolved here.
/// </summary>
public class ParentDashboardBlockeerScreenLayout
{
	public ParentDashboardBlockeerScreenLayout(global::GameEngine.SceneObject root)
	{
		// Despite its name, this property holds a scene object and not an image component.
		SettingsImage = root.Require("SettingsImage");
		ExplanationText = root.Require("SettingsExplanation").Get<global::TeacherDashboardText>()!;
		// This child's name starts with a lower-case letter, unlike its siblings, and the string
		// has to follow the scene tree.
		InstructionsText = root.Require("instructionsText").Get<global::TeacherDashboardText>()!;
		DescriptionText = root.Require("DescriptionText").Get<global::TeacherDashboardText>()!;
		// Stored as a SceneObject, the type that the TimeSetterLayout constructor accepts; the
		// next line does likewise for ParentAuthorisationDisplayLayout.
		TimeSetter = root.Require("TimeSetter");
		ParentAuthorisationDisplay = root.Require("ParentAuthorisationDisplay");
		CloseButton = root.Require("CloseButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject SettingsImage { get; private set; }
	
	public global::TeacherDashboardText ExplanationText { get; private set; }
	
	public global::TeacherDashboardText InstructionsText { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::GameEngine.SceneObject TimeSetter { get; private set; }
	
	public global::GameEngine.SceneObject ParentAuthorisationDisplay { get; private set; }
	
	public global::GameEngine.UiButton CloseButton { get; private set; }
}
