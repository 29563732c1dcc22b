///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.ActivityPreview.ActivityPreviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.ActivityPreview;

/// <summary>
/// Binds an activity preview card, keeping its root object along with the heading texts, the icon
/// and a clickable picture, all resolved in the constructor.
/// </summary>
public class ActivityPreviewLayout
{
	public ActivityPreviewLayout(global::GameEngine.SceneObject root)
	{
		ActivityPreviewSceneObject = root;
		Title = root.Require("Heading/Title").Get<global::TeacherDashboardText>()!;
		Duration = root.Require("Heading/Duration").Get<global::TeacherDashboardText>()!;
		Icon = root.Require("Heading/Icon").Get<global::GameEngine.UiImage>()!;
		// The picture is a UiPicture, a different type from the UiImage used for the heading icon.
		Image = root.Require("Image").Get<global::GameEngine.UiPicture>()!;
		// The button comes from the same Image node as the picture, so that node must carry both
		// components; there is no child called Button to look for.
		Button = root.Require("Image").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject ActivityPreviewSceneObject { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Duration { get; private set; }
	
	public global::GameEngine.UiImage Icon { get; private set; }
	
	public global::GameEngine.UiPicture Image { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
