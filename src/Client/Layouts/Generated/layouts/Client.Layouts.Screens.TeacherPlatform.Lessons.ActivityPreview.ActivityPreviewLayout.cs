///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview.ActivityPreviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview;

public class ActivityPreviewLayout
{
	public ActivityPreviewLayout(global::GameEngine.SceneObject root)
	{
		ActivityPreviewLayoutElement = root.Get<global::GameEngine.UiLayoutElement>()!;
		HeadingTeacherDashboardButton = root.Find("Heading")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TitleTeacherDashboardText = root.Find("Heading/Title")!.Get<global::TeacherDashboardText>()!;
		DurationTeacherDashboardText = root.Find("Heading/Duration")!.Get<global::TeacherDashboardText>()!;
		IconImage = root.Find("Heading/Icon")!.Get<global::GameEngine.UiImage>()!;
		ExpandIconImage = root.Find("Heading/ExpandIcon")!.Get<global::GameEngine.UiImage>()!;
		CollapseIconImage = root.Find("Heading/CollapseIcon")!.Get<global::GameEngine.UiImage>()!;
		ResourceLinksSceneObject = root.Find("Heading/ResourceLinks")!;
		MaterialSpacer = root.Find("MaterialSpacer")!;
		Materials = root.Find("Materials")!.Get<global::TeacherDashboardText>()!;
		Description = root.Find("Description")!.Get<global::TeacherDashboardText>()!;
		Image = root.Find("Image")!.Get<global::GameEngine.UiPicture>()!;
		ReadMoreButton = root.Find("ReadMoreButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
