///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementType.LearningElementTypeLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementType;

/// <summary>
/// Exposes the button that stands for one learning element type, along with its image and label.
/// The root is a wrapper: none of the components are read from it, and all three come from the
/// LearningElementTypeButton child or from below it.
/// </summary>
public class LearningElementTypeLayout
{
	public LearningElementTypeLayout(global::GameEngine.SceneObject root)
	{
		// Two components of one object are fetched through the same path, so both strings must
		// change together if the button is renamed.
		LearningElementTypeButtonImage = root.Require("LearningElementTypeButton").Get<global::GameEngine.UiImage>()!;
		LearningElementTypeButton = root.Require("LearningElementTypeButton").Get<global::GameEngine.UiButton>()!;
		LearningElementTypeText = root.Require("LearningElementTypeButton/LearningElementTypeText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage LearningElementTypeButtonImage { get; private set; }
	
	public global::GameEngine.UiButton LearningElementTypeButton { get; private set; }
	
	public global::TeacherDashboardText LearningElementTypeText { get; private set; }
}
