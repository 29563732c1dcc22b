///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.LibraryActivity.LibraryActivityLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.LibraryActivity;

/// <summary>
/// Binds one library activity card to typed properties: its heading texts and icon, its picture,
/// and the start and preview buttons. The constructor resolves them from fixed paths under the
/// root, which it also keeps so the card can be handled as a whole.
/// </summary>
public class LibraryActivityLayout
{
	public LibraryActivityLayout(global::GameEngine.SceneObject root)
	{
		SceneObject = root;
		Title = root.Require("Heading/Title").Get<global::TeacherDashboardText>()!;
		Duration = root.Require("Heading/Duration").Get<global::TeacherDashboardText>()!;
		// A UiImage, while the larger picture below is a UiPicture; the two component types are
		// not interchangeable here.
		Icon = root.Require("Heading/Icon").Get<global::GameEngine.UiImage>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiPicture>()!;
		StartButton = root.Require("ButtonHolder/StartButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The label is a child of the start button, so renaming StartButton in the scene breaks
		// both this path and the one above.
		StartText = root.Require("ButtonHolder/StartButton/Text").Get<global::TeacherDashboardText>()!;
		PreviewButton = root.Require("ButtonHolder/PreviewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject SceneObject { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Duration { get; private set; }
	
	public global::GameEngine.UiImage Icon { get; private set; }
	
	public global::GameEngine.UiPicture Image { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartButton { get; private set; }
	
	public global::TeacherDashboardText StartText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PreviewButton { get; private set; }
}
