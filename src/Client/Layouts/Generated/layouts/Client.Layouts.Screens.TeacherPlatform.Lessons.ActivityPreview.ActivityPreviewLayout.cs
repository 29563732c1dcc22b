///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview.ActivityPreviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview;

/// <summary>
/// Wraps one activity preview, made up of a clickable heading and a body with materials,
/// description, picture and a read more button. The constructor finds the parts by path under the
/// preview's root. It holds no expanded or collapsed state, so the code that toggles a preview must
/// set the body parts and icons itself.
/// </summary>
public class ActivityPreviewLayout
{
	public ActivityPreviewLayout(global::GameEngine.SceneObject root)
	{
		// The layout element is read from the root object, so changing its sizes affects how a
		// parent layout group arranges the whole preview.
		ActivityPreviewLayoutElement = root.Get<global::GameEngine.UiLayoutElement>()!;
		HeadingTeacherDashboardButton = root.Require("Heading").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TitleTeacherDashboardText = root.Require("Heading/Title").Get<global::TeacherDashboardText>()!;
		DurationTeacherDashboardText = root.Require("Heading/Duration").Get<global::TeacherDashboardText>()!;
		IconImage = root.Require("Heading/Icon").Get<global::GameEngine.UiImage>()!;
		// Expand and collapse are two separate images under Heading, not one image with two
		// sprites, so a toggle has to show one and hide the other.
		ExpandIconImage = root.Require("Heading/ExpandIcon").Get<global::GameEngine.UiImage>()!;
		CollapseIconImage = root.Require("Heading/CollapseIcon").Get<global::GameEngine.UiImage>()!;
		ResourceLinksSceneObject = root.Require("Heading/ResourceLinks");
		// The spacer is a sibling of Materials and not its parent, so hiding the materials text
		// leaves the spacer in place unless it is hidden too.
		MaterialSpacer = root.Require("MaterialSpacer");
		Materials = root.Require("Materials").Get<global::TeacherDashboardText>()!;
		Description = root.Require("Description").Get<global::TeacherDashboardText>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiPicture>()!;
		ReadMoreButton = root.Require("ReadMoreButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiLayoutElement ActivityPreviewLayoutElement { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton HeadingTeacherDashboardButton { get; private set; }
	
	public global::TeacherDashboardText TitleTeacherDashboardText { get; private set; }
	
	public global::TeacherDashboardText DurationTeacherDashboardText { get; private set; }
	
	public global::GameEngine.UiImage IconImage { get; private set; }
	
	public global::GameEngine.UiImage ExpandIconImage { get; private set; }
	
	public global::GameEngine.UiImage CollapseIconImage { get; private set; }
	
	public global::GameEngine.SceneObject ResourceLinksSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MaterialSpacer { get; private set; }
	
	public global::TeacherDashboardText Materials { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
	
	public global::GameEngine.UiPicture Image { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ReadMoreButton { get; private set; }
}
