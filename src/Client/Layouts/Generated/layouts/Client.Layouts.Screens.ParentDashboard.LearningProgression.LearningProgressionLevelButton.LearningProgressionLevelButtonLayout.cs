///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningProgressionLevelButton.LearningProgressionLevelButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningProgressionLevelButton;

/// <summary>
/// Binds one level button of the progression view, with its image, its label and a separate Now
/// object. Which level is shown and when Now is visible are decided by callers.
/// </summary>
public class LearningProgressionLevelButtonLayout
{
	public LearningProgressionLevelButtonLayout(global::GameEngine.SceneObject root)
	{
		LevelButtonImage = root.Require("LevelButton").Get<global::GameEngine.UiImage>()!;
		LevelButton = root.Require("LevelButton").Get<global::GameEngine.UiButton>()!;
		LevelText = root.Require("LevelButton/LevelText").Get<global::TeacherDashboardText>()!;
		// Now is a sibling of LevelButton, not a child, so it can be shown or hidden without
		// touching the button, and hiding the button leaves it unaffected.
		NowSceneObject = root.Require("Now");
	}
	
	public global::GameEngine.UiImage LevelButtonImage { get; private set; }
	
	public global::GameEngine.UiButton LevelButton { get; private set; }
	
	public global::TeacherDashboardText LevelText { get; private set; }
	
	public global::GameEngine.SceneObject NowSceneObject { get; private set; }
}
