///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.ActivitySection.ActivitySectionLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.ActivitySection;

/// <summary>
/// Binds one activity section's scene tree to typed properties. The constructor keeps the root
/// itself, then finds the title and the icon group by child name, so callers use the properties
/// instead of searching the hierarchy.
/// </summary>
public class ActivitySectionLayout
{
	public ActivitySectionLayout(global::GameEngine.SceneObject root)
	{
		ActivitySectionSceneObject = root;
		SectionTitle = root.Require("SectionTitle").Get<global::TeacherDashboardText>()!;
		IconGroupSceneObject = root.Require("IconGroup");
		// Looks up the same path as the line above, this time for the UiRect component on it.
		IconGroupRectTransform = root.Require("IconGroup").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.SceneObject ActivitySectionSceneObject { get; private set; }
	
	public global::TeacherDashboardText SectionTitle { get; private set; }
	
	public global::GameEngine.SceneObject IconGroupSceneObject { get; private set; }
	
	public global::GameEngine.UiRect IconGroupRectTransform { get; private set; }
}
