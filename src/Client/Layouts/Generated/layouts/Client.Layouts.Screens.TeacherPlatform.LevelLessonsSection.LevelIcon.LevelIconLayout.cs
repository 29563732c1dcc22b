///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelIcon.LevelIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelIcon;

/// <summary>
/// Binds a level tile to typed properties: the root is itself the button, and the cover image,
/// title and padlock are its direct children.
/// </summary>
public class LevelIconLayout
{
	public LevelIconLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CoverImage = root.Require("Cover").Get<global::GameEngine.UiImage>()!;
		// The node is LevelText although the property is Title.
		Title = root.Require("LevelText").Get<global::TeacherDashboardText>()!;
		// Kept as an object because no component on the padlock is needed here; its visibility is
		// not set in this class.
		PadlockSceneObject = root.Require("Padlock");
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiImage CoverImage { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::GameEngine.SceneObject PadlockSceneObject { get; private set; }
}
