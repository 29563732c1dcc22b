///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategories.LibraryCategoriesLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategories;

/// <summary>
/// Exposes the scroll area of the category list, found by path under the root; it binds no category
/// entries, so code using this layout has to handle those itself.
/// </summary>
public class LibraryCategoriesLayout
{
	public LibraryCategoriesLayout(global::GameEngine.SceneObject root)
	{
		ScrollArea = root.Require("Scroll View/Viewport/ScrollArea");
	}
	
	public global::GameEngine.SceneObject ScrollArea { get; private set; }
}
