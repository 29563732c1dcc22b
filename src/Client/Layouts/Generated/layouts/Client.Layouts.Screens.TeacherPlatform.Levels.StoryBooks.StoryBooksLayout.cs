///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Levels.StoryBooks.StoryBooksLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Levels.StoryBooks;

/// <summary>
/// Exposes the storybook screen's scroll component and the container for its icons, both found once
/// at construction.
/// </summary>
public class StoryBooksLayout
{
	public StoryBooksLayout(global::GameEngine.SceneObject root)
	{
		ScrollView = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// IconGroup sits directly under Viewport, with no ScrollArea level between them as on the
		// lesson screens.
		IconGroupParent = root.Require("Scroll View/Viewport/IconGroup");
	}
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.SceneObject IconGroupParent { get; private set; }
}
