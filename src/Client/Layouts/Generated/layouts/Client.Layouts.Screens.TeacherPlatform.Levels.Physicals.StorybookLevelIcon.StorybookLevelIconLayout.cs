///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Levels.Physicals.StorybookLevelIcon.StorybookLevelIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Levels.Physicals.StorybookLevelIcon;

/// <summary>
/// Binds a storybook level tile to typed properties, with its button on the root and its cover
/// image on a child.
/// </summary>
public class StorybookLevelIconLayout
{
	public StorybookLevelIconLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CoverImage = root.Require("Cover").Get<global::GameEngine.UiImage>()!;
		// The title is a child of Cover here, not of the root, so replacing the cover node in the
		// scene also affects this lookup.
		Title = root.Require("Cover/Title").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiImage CoverImage { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
}
