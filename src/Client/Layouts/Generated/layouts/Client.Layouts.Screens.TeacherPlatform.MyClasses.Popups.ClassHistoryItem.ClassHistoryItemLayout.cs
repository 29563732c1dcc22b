///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyClasses.Popups.ClassHistoryItem.ClassHistoryItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyClasses.Popups.ClassHistoryItem;

/// <summary>
/// Binds one class history entry to typed properties for its icon, activity name and activity
/// duration.
/// </summary>
public class ClassHistoryItemLayout
{
	public ClassHistoryItemLayout(global::GameEngine.SceneObject root)
	{
		IconImage = root.Require("Icon").Get<global::GameEngine.UiImage>()!;
		// The objects are nested, not side by side: the name is a child of the icon, and the
		// duration is a child of the name. Renaming or moving Icon in the scene breaks all three
		// paths.
		ActivityNameText = root.Require("Icon/ActivityName").Get<global::TeacherDashboardText>()!;
		ActivityDurationText = root.Require("Icon/ActivityName/ActivityDuration").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage IconImage { get; private set; }
	
	public global::TeacherDashboardText ActivityNameText { get; private set; }
	
	public global::TeacherDashboardText ActivityDurationText { get; private set; }
}
