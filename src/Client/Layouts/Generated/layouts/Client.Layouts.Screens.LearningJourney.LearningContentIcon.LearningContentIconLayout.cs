///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningContentIcon.LearningContentIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningContentIcon;

/// <summary>
/// Binds the picture and button of a content icon, both of which are components on the root object
/// itself, so no child paths are involved.
/// </summary>
public class LearningContentIconLayout
{
	public LearningContentIconLayout(global::GameEngine.SceneObject root)
	{
		RawImage = root.Get<global::GameEngine.UiPicture>()!;
		// This is the TeacherDashboardButton widget type, not the engine's UiButton.
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiPicture RawImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
}
