///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelLessons.LevelLessonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelLessons;

/// <summary>
/// Gives typed access to the lesson list of a level, with a scrolling title block and icon
/// container plus a filter button in a separate header. The constructor resolves the paths once and
/// leaves content and event handling to its callers.
/// </summary>
public class LevelLessonsLayout
{
	public LevelLessonsLayout(global::GameEngine.SceneObject root)
	{
		ScrollView = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// HeaderSection is the TitleWrenfold block inside the scroll area, not the Header node
		// that holds the filter button.
		HeaderSection = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold");
		CharacterIcon = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/Character").Get<global::GameEngine.UiImage>()!;
		// Title and Description are siblings under Layout, unlike in DunmarrowLessonsLayout, where
		// the title is nested inside the description.
		Title = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/Title").Get<global::TeacherDashboardText>()!;
		Description = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/Description").Get<global::TeacherDashboardText>()!;
		// Bound as a bare object, so a caller needing a layout component from it must fetch that
		// itself.
		IconGroup = root.Require("Scroll View/Viewport/ScrollArea/IconGroup");
		FilterButton = root.Require("Header/FilterButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.SceneObject HeaderSection { get; private set; }
	
	public global::GameEngine.UiImage CharacterIcon { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
	
	public global::GameEngine.SceneObject IconGroup { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton FilterButton { get; private set; }
}
